namespace Wickward.Game;

/// <summary>The lamp road: how long a season lasts, and what stands under each lamp.</summary>
public sealed class BattlePassConfigObject : ConfigObject
{
    public int dayRefresh, hourRefresh, secondRefresh;
    /// <summary>By rising points.</summary>
    public List<BattlePassMilestoneInfo> milestoneInfos = [];

    public TimeSpan Season => new(dayRefresh, hourRefresh, 0, secondRefresh);

    /// <summary>The last lamp that so many points light; -1 for none.</summary>
    public int GetIndexOfMilestoneInfo(int battlePoint) => milestoneInfos.FindLastIndex(milestone => milestone.progressPoint <= battlePoint);

    /// <summary>Points at which a lamp is lit, the last one beyond the end, and 0 before the first.</summary>
    public int GetPoint(int index) => index < 0 ? 0 : milestoneInfos[Math.Min(index, milestoneInfos.Count - 1)].progressPoint;
}

namespace Wickward.Game;

/// <summary>Length of a season, and what hangs under each lamp.</summary>
public sealed class BattlePassConfigObject : ConfigObject
{
    public int dayRefresh, hourRefresh, secondRefresh;
    /// <summary>Lamps in the order of their points.</summary>
    public List<BattlePassMilestoneInfo> milestoneInfos = [];

    public TimeSpan Season => new(dayRefresh, hourRefresh, 0, secondRefresh);

    /// <summary>Index of the last lamp that so many points light; -1 for none.</summary>
    public int GetIndexOfMilestoneInfo(int battlePoint) => milestoneInfos.FindLastIndex(milestone => milestone.progressPoint <= battlePoint);

    /// <summary>Points that light this lamp: 0 before the first, those of the last one beyond the end.</summary>
    public int GetPoint(int index) => index < 0 ? 0 : milestoneInfos[Math.Min(index, milestoneInfos.Count - 1)].progressPoint;
}

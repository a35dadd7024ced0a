namespace Wickward.Game;

/// <summary>Which kinds of floors may be chosen next, and which floors of the way are marked.</summary>
static class MapOptionLogic
{
    static readonly Dictionary<int, (SpriteFrame? Icon, List<int>? Options)> m_milestoneLevelDic = [];

    /// <summary>At the beginning of a run and when one goes on: both know the same way.</summary>
    public static void InitMilestoneItems()
    {
        m_milestoneLevelDic.Clear();
        if (MapTutorialLogic.IsBossChainControlByTutorial())
        {
            foreach (var (floor, icon) in MapTutorialLogic.GetTutorialMilestone()) m_milestoneLevelDic[floor] = (icon, null);
            return;
        }
        var layouts = MapModel.config.setLayoutConfig;
        foreach (var mark in layouts.GetSetLayoutBase(MapModel.config.GetWorldInfo(MapRunnerModel.m_currentWorldIndex)!.setLayoutInfo)!.milestoneInfos)
            m_milestoneLevelDic[mark.targetLevelIndex] = (layouts.GetMilestoneIcon(mark.dotType), mark.optionInfos);
    }

    /// <summary>Never nothing: where no kind is offered, there is a fight.</summary>
    public static List<int> GetLevelOptions()
    {
        var floor = MapWorldModel.m_currentWorldLevelIndex + 1;
        if (MapTutorialLogic.GetCurrentTutorialLevelOptions() is { Count: > 0 } fixedOptions) return fixedOptions;
        var options = m_milestoneLevelDic.GetValueOrDefault(floor).Options is { Count: > 0 } marked ? marked : MapWorldModel.GetWorldOption(floor);
        // What a ticket shows must be there.
        options = options.FindAll(static type => type is LevelType.BonusBoss || LevelType.IsBoss(type) || MapRunnerOnSessionLogic.HasFloors(type));
        return options.Count > 0 ? options : [LevelType.Combat];
    }

    public static SpriteFrame? GetMilestoneIcon(int levelIndex) => m_milestoneLevelDic.GetValueOrDefault(levelIndex).Icon;
}

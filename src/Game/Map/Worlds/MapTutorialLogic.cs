namespace Wickward.Game;

/// <summary>Tells what the first runs prescribe for the current floor and the next.</summary>
static class MapTutorialLogic
{
    static MapTutorialConfigObject.Run? Script
    {
        get
        {
            foreach (var run in MapModel.config.tutorialConfig.chainInfos)
                if (run.timeShowCompletePanel == PanelCompleteBridge.GetShowPanelCompleteCount() && run.worldIndex == MapRunnerModel.m_currentWorldIndex) return run;
            return null;
        }
    }

    static MapTutorialConfigObject.Level? LevelAt(int floor) => Script is { } run && floor < run.levelInfos.Count ? run.levelInfos[floor] : null;

    public static bool IsBossChainControlByTutorial() => Script is { levelInfos.Count: > 2 };
    public static int FloorCount => Script?.levelInfos.Count ?? 0;

    /// <summary>Kinds of the next floor; empty when they are drawn as usual.</summary>
    public static List<int> GetCurrentTutorialLevelOptions() => LevelAt(MapWorldModel.m_currentWorldLevelIndex + 1)?.optionInfos.ConvertAll(static option => option.levelType) ?? [];

    /// <summary>Name of the current floor; empty when it is drawn as usual.</summary>
    public static string GetTutorialLevelPathName() =>
        LevelAt(MapWorldModel.m_currentWorldLevelIndex)?.GetOptionInfo(MapRunnerModel.m_currentLevelTypeOption)?.targetLayoutPath is { } path && FloorFile.Exists(path) ? path : "";

    public static IEnumerable<(int Floor, SpriteFrame? Icon)> GetTutorialMilestone()
    {
        for (var floor = 0; LevelAt(floor) is { } level; floor++)
            if (level.dotType != 0) yield return (floor, MapModel.config.setLayoutConfig.GetMilestoneIcon(level.dotType));
    }
}

namespace Wickward.Game;

/// <summary>A place where one of several things stands. Which one is drawn for the kind of the floor, among those that are of any use to the hero.</summary>
public sealed class MapObjectChooseReward : Component
{
    /// <summary>By kind of reward: what may stand here.</summary>
    Dictionary<int, SceneObject> m_rewardInfos = [];
    /// <summary>Always this kind; 0: it is drawn.</summary>
    int m_forceOption;

    protected override void Start()
    {
        foreach (var thing in m_rewardInfos.Values) thing.SetActive(false);
        if (m_rewardInfos.GetValueOrDefault(m_forceOption > 0 ? m_forceOption : Draw()) is { } chosen) chosen.SetActive(true);
    }

    int Draw()
    {
        var weights = MapModel.config.objectChooseRewardConfig.GetLevelTypeRewardInfo(MapRunnerModel.m_currentLevelTypeOption);
        int[] possible = [.. m_rewardInfos.Keys.Where(MapLevelRewardManager.HasThingToDrop)];
        var drawn = Chance.Weighted([.. possible.Select(kind => weights.GetValueOrDefault(kind))]);
        return drawn >= 0 ? possible[drawn] : 0;
    }
}

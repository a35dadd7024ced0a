namespace Wickward.Game;

/// <summary>What a place on a floor offers, by the kind of the floor. The kinds of rewards are those of won fights.</summary>
public sealed class MapObjectChooseRewardConfigObject : ConfigObject
{
    /// <summary>By kind of floor: how likely each kind of reward is.</summary>
    public Dictionary<int, Dictionary<int, float>> levelTypeTypeBases = [];

    public Dictionary<int, float> GetLevelTypeRewardInfo(int levelTypeId) => levelTypeTypeBases.GetValueOrDefault(levelTypeId) ?? [];
}

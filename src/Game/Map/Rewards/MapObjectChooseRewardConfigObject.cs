namespace Wickward.Game;

/// <summary>Chances of rewards at places on floors, by the kind of the floor. The kinds of rewards are those after fights.</summary>
public sealed class MapObjectChooseRewardConfigObject : ConfigObject
{
    /// <summary>Weight of each kind of reward, by kind of floor.</summary>
    public Dictionary<int, Dictionary<int, float>> levelTypeTypeBases = [];

    public Dictionary<int, float> GetLevelTypeRewardInfo(int levelTypeId) => levelTypeTypeBases.GetValueOrDefault(levelTypeId) ?? [];
}

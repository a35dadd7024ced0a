namespace Wickward.Game;

/// <summary>How far the player has come in one difficulty.</summary>
public sealed class MapCompleteGameProgressSaveData
{
    public int highestWorld;
    /// <summary>By world the highest floor; -1 when it is open and nobody has been there. What is not listed is locked.</summary>
    public Dictionary<int, int> worldProgresses = [];
    /// <summary>By world how many of its first rewards are claimed.</summary>
    public Dictionary<int, int> stageClaimFirstRewardProgress = [];

    public bool IsWorldUnlocked(int worldId) => worldProgresses.ContainsKey(worldId);
    public int GetWorldLevelHighest(int worldId) => worldProgresses.GetValueOrDefault(worldId, -1);
    public int GetStageClaimFirstRewardProgress(int stageIndex) => stageClaimFirstRewardProgress.GetValueOrDefault(stageIndex);
    public int GetHighestWorldUnlocked() => worldProgresses.Count == 0 ? 0 : worldProgresses.Keys.Max();
}

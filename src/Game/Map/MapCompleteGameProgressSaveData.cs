namespace Wickward.Game;

/// <summary>Progress in a difficulty.</summary>
public sealed class MapCompleteGameProgressSaveData
{
    public int highestWorld;
    /// <summary>Highest floor for each world; -1 when nobody was there yet. Missing worlds are locked.</summary>
    public Dictionary<int, int> worldProgresses = [];
    /// <summary>Number of first rewards that were claimed in each world.</summary>
    public Dictionary<int, int> stageClaimFirstRewardProgress = [];

    public bool IsWorldUnlocked(int worldId) => worldProgresses.ContainsKey(worldId);
    public int GetWorldLevelHighest(int worldId) => worldProgresses.GetValueOrDefault(worldId, -1);
    public int GetStageClaimFirstRewardProgress(int stageIndex) => stageClaimFirstRewardProgress.GetValueOrDefault(stageIndex);
    public int GetHighestWorldUnlocked() => worldProgresses.Count == 0 ? 0 : worldProgresses.Keys.Max();
}

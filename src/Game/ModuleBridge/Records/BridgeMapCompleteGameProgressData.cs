namespace Wickward.Game;

/// <summary>The player's progress in a difficulty.</summary>
public readonly record struct BridgeMapCompleteGameProgressData(int highestWorldIndex, Dictionary<int, (int highestLevel, bool bossReached)> worldProgresses)
{
    public int GetHighestLevelIndex(int worldIndex) => worldProgresses.TryGetValue(worldIndex, out var p) ? p.highestLevel : 0;
}

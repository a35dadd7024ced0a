namespace Wickward.Game;

/// <summary>A condition of progress. With all fields 0 it is always met.</summary>
public sealed class UnlockCondition
{
    /// <summary>Number of runs that have ended.</summary>
    public int totalRunCount;
    /// <summary>Number of levels of upgrades that were bought.</summary>
    public int totalUpgradeCount;
    /// <summary>World of the first difficulty for the floor below.</summary>
    public int worldIndex;
    /// <summary>Floor that must have been reached in that world.</summary>
    public int highestLevelReachedIndex;
    /// <summary>World that must have been reached in the first difficulty.</summary>
    public int highestCompletedWorldIndex;
    /// <summary>Difficulty that must have been begun.</summary>
    public int highestNewGamePlusLevel;

    public UnlockCondition() { }

    public UnlockCondition(RemoteProgressionCondition condition)
    {
        totalRunCount = condition.run_index;
        worldIndex = condition.world_level_index;
        highestLevelReachedIndex = condition.level_index;
        highestCompletedWorldIndex = condition.world_index;
        highestNewGamePlusLevel = condition.ngplus_index;
    }

    public void ResetAll() => totalRunCount = totalUpgradeCount = worldIndex = highestLevelReachedIndex = highestCompletedWorldIndex = highestNewGamePlusLevel = 0;

    public bool Unlocked => IsUnlocked(MapProgress.In(0), MapBridge.GetHighestCompleteGameTime(),
        PanelCompleteBridge.GetShowPanelCompleteCount(), UpgradeBridge.GetTotalUpgradeLevel());

    public bool IsUnlocked(in BridgeMapCompleteGameProgressData first, int highestDifficulty, int runs, int upgrades)
    {
        // Players who have gone beyond this world, or into a higher difficulty, have reached its floors.
        var mustReachFloor = highestDifficulty <= 0 && first.worldProgresses.Count <= worldIndex + 1;
        return !(mustReachFloor && first.GetHighestLevelIndex(worldIndex) < highestLevelReachedIndex) && highestCompletedWorldIndex <= first.highestWorldIndex &&
            runs >= totalRunCount && upgrades >= totalUpgradeCount && highestDifficulty >= highestNewGamePlusLevel;
    }
}

namespace Wickward.Game;

/// <summary>A scene that plays once, on a death after enough progress.</summary>
public sealed class CutSceneOnDeath
{
    /// <summary>Starts it, and comes back when it is over.</summary>
    public string key = "";
    /// <summary>Template of the scene.</summary>
    public string cutSceneAssetRef = "";
    /// <summary>Nobody is asked whether he wants to go on.</summary>
    public bool hidePopupRevive;
    /// <summary>From which run, floor, world and difficulty on, and up to which world.</summary>
    public int runIndex, levelIndex, worldIndex, ngplusIndex, toWorldIndex = int.MaxValue;

    public bool IsDue => ModuleBridge.GetRunIndex() >= runIndex && ModuleBridge.worldLevelIndex >= levelIndex
        && ModuleBridge.worldIndex >= worldIndex && ModuleBridge.worldIndex <= toWorldIndex && ModuleBridge.GetCurrentCompleteGameTime() >= ngplusIndex;
}

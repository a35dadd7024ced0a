namespace Wickward.Game;

/// <summary>A request for a guide by its name, with its target. "isLookedAt" keeps the player from using a target that would decide something.</summary>
public readonly record struct UnlockTutorialMaskData(string name, SceneObject target, Vector2 sizeMultiplier = default, Action? clickTargetCallback = null,
    Action? fullMaskCallback = null, Action? forceCompleteCallback = null, SceneObject? handAt = null, bool isLookedAt = false);

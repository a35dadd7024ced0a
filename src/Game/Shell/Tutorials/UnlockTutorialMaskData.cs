namespace Wickward.Game;

/// <summary>Asks for a walk-through by its name, and tells where its target is. What would decide something is only looked at.</summary>
public readonly record struct UnlockTutorialMaskData(string name, SceneObject target, Vector2 sizeMultiplier = default, Action? clickTargetCallback = null,
    Action? fullMaskCallback = null, Action? forceCompleteCallback = null, SceneObject? handAt = null, bool isLookedAt = false);

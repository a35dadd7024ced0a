namespace Wickward.Game;

/// <summary>How a step of a walk-through ended: its target was used, the player went on without that, he wants no more of it, or the target is gone.</summary>
public enum TutorialEnd { Used, Passed, Left, Lost }

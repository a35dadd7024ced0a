namespace Wickward.Game;

/// <summary>How a step of a guide ended: its target was used, the player went on without using it, left the guide, or the target is gone.</summary>
public enum TutorialEnd { Used, Passed, Left, Lost }

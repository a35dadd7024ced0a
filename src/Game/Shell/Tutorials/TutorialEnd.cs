namespace Wickward.Game;

/// <summary>Ways in which a step of a guide ends: its target was used, the player went on without using it, left the guide, or the target is gone.</summary>
public enum TutorialEnd { Used, Passed, Left, Lost }

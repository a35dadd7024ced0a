namespace Wickward.Game;

/// <summary>What the hero is busy with, which decides what he may do next.</summary>
public enum RLPlayerState
{
    /// <summary>Free: standing, running, in the air, on a wall, dashing.</summary>
    Other = 0,
    Hurt = 1,
    Fight = 2,
    Skill = 3,
    /// <summary>Dead, or at the exit: no control.</summary>
    Lock = 100,
}

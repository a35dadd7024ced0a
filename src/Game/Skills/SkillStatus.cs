namespace Wickward.Game;

/// <summary>A status that a hit leaves on its victim.</summary>
public sealed class SkillStatus
{
    public int id;
    /// <summary>Seconds of the status; below 0 its own.</summary>
    public float customDuration = -1;
}

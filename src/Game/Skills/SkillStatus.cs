namespace Wickward.Game;

/// <summary>What a hit leaves on whom it strikes.</summary>
public sealed class SkillStatus
{
    public int id;
    /// <summary>Below 0 as long as the status lasts by itself.</summary>
    public float customDuration = -1;
}

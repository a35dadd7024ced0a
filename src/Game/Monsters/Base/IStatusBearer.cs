namespace Wickward.Game;

/// <summary>What scorches, freezes or poisons a monster stands on it.</summary>
public interface IStatusBearer
{
    bool HasAny { get; }
    bool Has(int statusId);
    /// <summary>-1 = as long as the status itself says.</summary>
    void Apply(int statusId, float seconds);
}

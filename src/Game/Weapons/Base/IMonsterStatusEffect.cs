namespace Wickward.Game;

/// <summary>Whoever can be scorched, frozen, poisoned.</summary>
public interface IMonsterStatusEffect
{
    bool HasStatusEffect(int statusId);
    /// <summary>Blows give life and mana back only where there is something to kill.</summary>
    bool IsKillable { get; }
}

namespace Wickward.Game;

/// <summary>Something that can be scorched, frozen, poisoned.</summary>
public interface IMonsterStatusEffect
{
    bool HasStatusEffect(int statusId);
    /// <summary>Whether there is a life to take: only then do blows give life and mana back.</summary>
    bool IsKillable { get; }
}

namespace Wickward.Game;

/// <summary>Where a change of a stat comes from.</summary>
public enum StatSource
{
    Mastery = 0, Research = 1, Equipment = 2, Trait = 3, Relic = 4, Event = 5, Buff = 6, Class = 7,
}

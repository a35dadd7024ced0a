namespace Wickward.Game;

/// <summary>A relic that changes stats: hits show its sign.</summary>
public interface IRelicProvider : IModifierProvider
{
    string relicId { get; }
}

namespace Wickward.Game;

/// <summary>An enemy shot that a blow can destroy.</summary>
public interface ICanBeBlocked
{
    void Blocked(ProjectileBlockingTier tier);
}

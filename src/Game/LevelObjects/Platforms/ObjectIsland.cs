namespace Wickward.Game;

/// <summary>Draws the way of a platform.</summary>
public sealed class ObjectIsland : PathLine
{
    protected override Vector2[] Path => Object.Need<MovingPlatform>().worldNode;
}

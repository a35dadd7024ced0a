namespace Wickward.Game;

/// <summary>The way of what has planned its whole round.</summary>
public sealed class STObjectIsland : PathLine
{
    protected override Vector2[] Path => Object.Need<STMovingPlatform>().worldNodes;
}

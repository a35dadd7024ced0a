namespace Wickward.Game;

/// <summary>The line that shows the way of a platform with a planned round.</summary>
public sealed class STObjectIsland : PathLine
{
    protected override Vector2[] Path => Object.Need<STMovingPlatform>().worldNodes;
}

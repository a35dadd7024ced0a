namespace Wickward.Game;

/// <summary>A piece: its skin on the hero, and what fights with it.</summary>
public sealed class SubtypeSkeletonInfo
{
    public int subType;
    public string skeletonSkinName = "";
    public Template weaponLayout = null!;
}

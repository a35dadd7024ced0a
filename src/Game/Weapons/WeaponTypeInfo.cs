namespace Wickward.Game;

public sealed class WeaponTypeInfo
{
    public int id;
    /// <summary>The skeleton of its trail, drawn over the hero.</summary>
    public SkeletonData skeleton = null!;
    public SpriteFrame? uiIcon;
}

namespace Wickward.Game;

/// <summary>One difficulty. What it changes stands in the numbers of enemies and gold.</summary>
public sealed class MapDifficultyInfo
{
    public int completeGameTime;
    public bool isDisable;
    public SpriteFrame? smallIcon;
}

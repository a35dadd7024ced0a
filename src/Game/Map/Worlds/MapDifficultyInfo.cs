namespace Wickward.Game;

/// <summary>A difficulty with its picture. What it changes is in the configs of enemies and gold.</summary>
public sealed class MapDifficultyInfo
{
    public int completeGameTime;
    public bool isDisable;
    public SpriteFrame? smallIcon;
}

namespace Wickward.Game;

/// <summary>One difficulty: its pictures, and the keys of the texts that describe it.</summary>
public sealed class MapDifficultyInfo
{
    public int completeGameTime;
    public bool isDisable;
    public SpriteFrame? largeIcon, smallIcon;
    public List<string> descriptionInfos = [];
}

namespace Wickward.Game;

/// <summary>A chapter on the map at home: its name, its picture, and the bosses of its stages.</summary>
public sealed class MapHomeChapterInfo
{
    public string uiName = "";
    public SpriteFrame icon = null!;
    /// <summary>Skeletons of the bosses, one for each stage of the chapter.</summary>
    public List<string> bosses = [];
}

namespace Wickward.Game;

/// <summary>One chapter on the map at home: its name, a look into it, and who waits at the end of each of its stages.</summary>
public sealed class MapHomeChapterInfo
{
    public string uiName = "";
    public SpriteFrame icon = null!;
    /// <summary>The figures of the bosses; as many as the chapter has stages.</summary>
    public List<string> bosses = [];
}

namespace Wickward.Game;

/// <summary>Opens any place of the game by its name, so that everybody can look at it without playing there.</summary>
public static class SceneNames
{
    static readonly Dictionary<string, Action<string>> s_ways = new()
    {
        ["test-floor"] = _ => FloorVisit.Open(FloorVisit.TestFloor),
        ["level-"] = FloorVisit.Open,
        ["gallery"] = Gallery.Open,
        ["home"] = _ => Scene.Instantiate("panel-home"),
        ["popup/"] = OpenPopup,
    };

    /// <summary>A feature adds a name, or the beginning of names that end with '-' or '/'.</summary>
    public static void Add(string name, Action<string> open) => s_ways[name] = open;

    static void OpenPopup(string name)
    {
        Open("home");
        var canvas = Scene.Instantiate("ui-canvas");
        canvas.Need<UiCanvas>().Order = 30;
        Scene.Instantiate($"popup-{name[6..]}", canvas);
    }

    public static void Open(string name)
    {
        foreach (var (way, open) in s_ways)
        {
            if (way != name && !(way[^1] is '-' or '/' && name.StartsWith(way, StringComparison.Ordinal))) continue;
            open(name);
            return;
        }
        Log.Error($"no scene '{name}'{Spelling.Hint(name, s_ways.Keys)}");
    }
}

namespace Wickward.Game;

/// <summary>A floor by itself, without a run: for looking at it and walking through.</summary>
public static class FloorVisit
{
    public static void Open(string key)
    {
        if (!Assets.Exists($"floors/{key}.json"))
        {
            Log.Error($"no floor '{key}'{Spelling.Hint(key, FloorFile.Keys)}");
            return;
        }
        var floor = FloorBuilder.Build(key).Need<FloorView>();
        var hero = Scene.Instantiate("visitor", at: floor.StartPlace);
        var camera = new SceneObject("camera").Add<VirtualCamera>();
        camera.Follow = hero;
        camera.Offset = new(0, 2);
        camera.Damping = new(0.3f, 0.3f);
        camera.Border = floor.Border;
        new SceneObject("corners").Add<WindowCorners>();
    }
}

namespace Wickward.Game;

/// <summary>A floor by itself, without a run: for looking at it and walking through.</summary>
public static class FloorVisit
{
    /// <summary>Every kind of ground, and something of all that the engine can do.</summary>
    public const string TestFloor = "level-w0-test-0";

    public static void Open(string key)
    {
        if (!Assets.Exists($"floors/{key}.json"))
        {
            Log.Error($"no floor '{key}'{Spelling.Hint(key, FloorFile.Keys)}");
            return;
        }
        Open(FloorFile.Load(key));
    }

    public static void Open(FloorFile file)
    {
        // The floor that was visited before, with all that came with it.
        foreach (var old in Scene.Root.Children.ToArray())
            if (old != Lasting.Root) Scene.TearDown(old);
        GameController.InitCharacterStats();
        Scene.Instantiate("controls");
        Scene.Instantiate("run-services");
        var floor = FloorBuilder.Build(file).Need<FloorView>();
        if (file.Key == TestFloor) Scene.Instantiate("test-room", floor.Object);
        var camera = new SceneObject("camera").Add<VirtualCamera>();
        camera.Follow = Scene.First<RLPlayerController>()!.Object;
        camera.Offset = new(0, 2);
        camera.Damping = new(0.3f, 0.3f);
        camera.Border = floor.Border;
        new SceneObject("corners").Add<WindowCorners>();
        Scene.Instantiate("visit-pause");
        new SceneObject("visitor").Add<FloorVisitor>();
        if (file.Music is { } music) Music.Play(music);
    }
}

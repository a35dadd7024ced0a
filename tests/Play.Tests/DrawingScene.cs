using System.Numerics;
using Wickward.Engine;

namespace Wickward.Play.Tests;

/// <summary>A made-up place in which everything that can be drawn stands side by side.</summary>
sealed class DrawingScene : IGame
{
    public string Title => "Drawing";
    public string Season { get; init; } = "DeathBridge";
    public Action<DrawingScene>? More { get; init; }
    public SceneObject Hero { get; private set; } = null!;

    public void Start(StartOptions options)
    {
        new SceneObject("background").Add<ParallaxBackground>().Season = Season;
        new SceneObject("corners").Add<WindowCorners>();
        FillGround(new SceneObject("ground").Add<TileRenderer>());
        Lamp(6);
        Lamp(24);
        Hero = Figure("hero", "run", 12);
        Figure("w1-soldier", "idle", 16).LocalScale = new(-1, 1);
        if (Assets.Exists("fonts/fonts.bin")) Number("128", 15.5f, 7.5f);
        Strike(13.4f, 4.9f);
        var camera = new SceneObject("camera").Add<VirtualCamera>();
        camera.Follow = Hero;
        camera.Offset = new(4, 4.5f);
        More?.Invoke(this);
    }

    void FillGround(TileRenderer tiles)
    {
        tiles.Order = -10;
        for (var x = 0; x < 60; x++)
        {
            for (var y = 0; y < 4; y++)
            {
                var part = y == 3 ? x % 5 == 2 ? "details/top_2" : "ground/top" : x % 4 == 1 && y % 2 == 0 ? "details/inner_1" : "ground/inner";
                tiles.Add(x, y, Pictures.Get($"{Season}/{part}"), y == 3 ? 1 : 0);
            }
        }
        foreach (var (x, part) in ((int, string)[])[(19, "_left"), (20, ""), (21, ""), (22, "_right")])
            tiles.Add(x, 7, Pictures.Get($"{Season}/details/oneway{part}"), 1);
    }

    static SceneObject Figure(string key, string clip, float x)
    {
        var figure = new SceneObject(key) { LocalPosition = new(x, 4) };
        var skeleton = figure.Add<Skeleton>();
        try
        {
            skeleton.Data = Pictures.GetSkeleton(key);
            skeleton.Play(clip, loop: true);
        }
        catch (NotImplementedException) { Scene.Destroy(skeleton); figure.Add<SpriteRenderer>().Sprite=Pictures.Get(key+"/torso"); }
        return figure;
    }

    static void Lamp(float x)
    {
        var lamp = new SceneObject("lamp") { LocalPosition = new(x, 4) };
        lamp.Add<SpriteRenderer>().Sprite = Pictures.Get("level/lamp_post");
        var light = new SceneObject("light", lamp) { LocalPosition = new(0, 2.4f) }.Add<SoftLight>();
        light.Color = Palette.Get("lamp").WithAlpha(0.5f);
        light.Flicker = 0.2f;
    }

    static void Number(string text, float x, float y)
    {
        var number = new SceneObject("number") { LocalPosition = new(x, y) }.Add<TextRenderer>();
        number.Text = text;
        number.Font = "Inter-Bold";
        number.FontSize = 0.9f;
        number.Stretch = 0.85f;
        number.Color = Palette.Get("pickup_light");
        number.OutlineColor = Palette.Get("ink");
        number.OutlineWidth = 0.07f;
        number.Order = 50;
    }

    static void Strike(float x, float y)
    {
        var slash = new SceneObject("slash") { LocalPosition = new(x, y) }.Add<SpriteRenderer>();
        slash.Sprite = Pictures.Get("effects/slash_3");
        slash.Order = 20;
    }
}

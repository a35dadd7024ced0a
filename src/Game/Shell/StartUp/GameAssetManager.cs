using System.Collections;
using System.Diagnostics;

namespace Wickward.Game;

/// <summary>Starts the features one after the other behind the loading bar, loads the first screen, and switches it on.</summary>
public sealed class GameAssetManager : Component
{
    /// <summary>Template of the scene that holds home and runs.</summary>
    public const string GameScene = "scene-main";
    const double Budget = 8;

    bool m_activeScene;

    public static GameAssetManager api => Lasting.Get<GameAssetManager>();
    public static Signal completeEvent = new();
    /// <summary>Raised with the names of config files that are missing; the start ends there.</summary>
    public static Signal<string> missingEvent = new();

    public GameConfigObject gameConfig { get; private set; } = new();

    public static void Init(GameConfigObject config)
    {
        api.gameConfig = config;
        Calendar.Open();
    }

    /// <summary>Starts all features at once, for tests and for "--scene".</summary>
    public static void LoadAll()
    {
        foreach (var row in StartUpTable.Rows) Load(row);
    }

    /// <summary>Shows the loading screen, and starts a few features per frame behind it.</summary>
    public static void Begin()
    {
        var screen = Scene.Instantiate("scene-boot");
        if (Store.IsElsewhere && !Assets.FixedFrames)
        {
            screen.Need<LoadingScene>().Refuse(Texts.Get("loading-open-title"), Texts.Get("loading-open"));
            return;
        }
        SystemVariable.assetReady = true;
        api.StartRoutine(api.ILoad());
    }

    IEnumerator ILoad()
    {
        yield return Wait.EndOfFrame;
        var begin = Stopwatch.GetTimestamp();
        foreach (var row in StartUpTable.Rows)
        {
            Load(row);
            // Yields only after some milliseconds: the bar must keep moving, but quick features need no frame of their own.
            if (!Assets.FixedFrames && Stopwatch.GetElapsedTime(begin).TotalMilliseconds < Budget) continue;
            yield return null;
            begin = Stopwatch.GetTimestamp();
        }
        if (ConfigObject.Missing is { Length: > 0 } missing)
        {
            missingEvent.Raise(missing);
            yield break;
        }
        var scene = Scene.InstantiateInactive(GameScene);
        completeEvent.Raise();
        while (!m_activeScene) yield return null;
        scene.SetActive(true);
    }

    public void ActiveScene() => m_activeScene = true;

    static void Load(StartUpRow row)
    {
        if (row.Find() is not { } init)
        {
            Log.Error($"start-up: {row} has no {row.Method}");
            return;
        }
        var wanted = init.GetParameters();
        var configs = new object[wanted.Length];
        var all = true;
        for (var i = 0; i < configs.Length; i++)
        {
            configs[i] = ConfigObject.Load(wanted[i].ParameterType, out var whole);
            all &= whole;
        }
        if (!all) return;
        try { init.Invoke(null, configs); }
        catch (Exception e)
        {
            // A feature that cannot start must not keep the player from the others.
            Log.Error($"start of {row}", e.InnerException ?? e);
        }
    }
}

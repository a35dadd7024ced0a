using System.Collections;

namespace Wickward.Game;

/// <summary>The ways between the screens: into a run, from floor to floor, and home. A mask covers each, and always lifts again.</summary>
public static class Travel
{
    /// <summary>Makes the mask lift as soon as the floor is ready, without its usual rest.</summary>
    const float AtOnce = -0.175f;
    /// <summary>Real seconds without any progress after which a floor counts as failed.</summary>
    const float LongestWay = 10;

    /// <summary>The way that is under way, and the floor that is being prepared. A new way ends both.</summary>
    static long s_way;
    static Routine? s_floor;

    public static void FromHomeIntoRun(string interPlacement, Action? whenDark) =>
        ToFloor(true, interPlacement, new(MaskTransitionType.FullScreenFadingIn, whenDark), new(MaskTransitionType.FullScreenFadingOut, delayOutMaskDuration: AtOnce));

    public static void ToNextFloor(Action? whenDark) =>
        ToFloor(false, AdsInterstitialPlacement.FLOOR_SELECT, new(MaskTransitionType.FullScreenFadingIn, whenDark), new(MaskTransitionType.FullScreenFadingOut, delayOutMaskDuration: AtOnce));

    public static void ToFloor(bool fromHome, string interPlacement, BridgeMaskTransitionInfo maskIn, BridgeMaskTransitionInfo maskOut) =>
        Cover(interPlacement, maskIn, () => IEnterRun(fromHome, maskOut));

    /// <summary>Leaves a run and goes home.</summary>
    public static void Home(string interPlacement, Action? whenDark)
    {
        GameController.StopPlayer();
        Home(interPlacement, new(MaskTransitionType.FullScreenFadingIn, whenDark), new(MaskTransitionType.FullScreenFadingOut));
    }

    public static void Home(string interPlacement, BridgeMaskTransitionInfo maskIn, BridgeMaskTransitionInfo maskOut) => Cover(interPlacement, maskIn, () => IGoHome(maskOut));

    /// <summary>Closes the mask, runs the caller's callback, shows a sponsor if one is due, and then begins the way.</summary>
    static void Cover(string interPlacement, BridgeMaskTransitionInfo maskIn, Func<IEnumerator> way)
    {
        maskIn.maskFullScreenCallback += () =>
        {
            if (string.IsNullOrEmpty(interPlacement)) Take(way());
            else AdsManager.ShowInterstitial(interPlacement, () => Take(way()));
        };
        MaskTransitionController.PlayMaskTransition(maskIn);
    }

    static void Take(IEnumerator way)
    {
        RoutineManager.Singleton.stopRoutine(s_way);
        s_floor?.Stop();
        s_way = RoutineManager.Singleton.startRoutine(way);
    }

    static IEnumerator IEnterRun(bool fromHome, BridgeMaskTransitionInfo maskOut)
    {
        var arrived = false;
        var (until, news) = (Time.RealNow + LongestWay, ("", 0L));
        s_floor = RoutineManager.Singleton.startRoutineWaitable(IPrepareFloor(fromHome, () => arrived = true));
        while (s_floor is { IsRunning: true } && Time.RealNow < until)
        {
            yield return null;
            if (LevelManager.instance is not { } level || news == (level.levelName, level.receivedBytes)) continue;
            (until, news) = (Time.RealNow + LongestWay, (level.levelName, level.receivedBytes));
        }
        if (!arrived)
        {
            // The run is saved and can be continued from home.
            s_floor?.Stop();
            Log.Error($"the floor '{LevelManager.instance?.levelName ?? MapBridge.GetTargetLevelPath()}' does not come: back home");
            yield return MainController.ILoadSceneWaiting(SceneType.Home);
            MainController.ShowNotice(Texts.Get("notice-no-floor"));
        }
        MaskTransitionController.PlayMaskTransition(maskOut);
    }

    static IEnumerator IPrepareFloor(bool fromHome, Action arrived)
    {
        if (fromHome) yield return MainController.ILoadSceneWaiting(SceneType.Game);
        if (GameSceneManager.Instance?.CurrentScene == null) yield break;
        yield return MainController.ILoadLevelWaiting();
        if (LevelManager.instance?.levelObject == null) yield break;
        while (!MonsterManager.Instance.IsAlive()) yield return null;
        yield return MonsterManager.Instance.StartSpawn();
        arrived();
    }

    static IEnumerator IGoHome(BridgeMaskTransitionInfo maskOut)
    {
        yield return MainController.ILoadSceneWaiting(SceneType.Home);
        MaskTransitionController.PlayMaskTransition(maskOut);
    }
}

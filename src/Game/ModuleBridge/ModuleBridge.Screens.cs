using System.Collections;

namespace Wickward.Game;

/// <summary>Into a run, from floor to floor, and home again: behind a mask that always lifts.</summary>
public static partial class ModuleBridge
{
    /// <summary>The mask lifts as soon as the floor stands, without its usual rest.</summary>
    const float AtOnce = -0.175f;
    /// <summary>Real seconds after which nobody waits for a screen any more.</summary>
    const float LongestWay = 10;

    /// <summary>The way that is taken now, and the floor that is being prepared on it. A newer way ends both.</summary>
    static long s_way;
    static Routine? s_floor;

    public static void PlayGameWithMaskWaitingFromHome(string interPlacement, Action? fullScreenCallback) =>
        OpenGameSceneWithMaskWaiting(true, interPlacement, new(MaskTransitionType.FullScreenFadingIn, fullScreenCallback),
            new(MaskTransitionType.FullScreenFadingOut, delayOutMaskDuration: AtOnce));

    public static void PlayGameWithMaskWaitingFromGame(Action? fullScreenCallback) =>
        OpenGameSceneWithMaskWaiting(false, AdsInterstitialPlacement.FLOOR_SELECT, new(MaskTransitionType.FullScreenFadingIn, fullScreenCallback),
            new(MaskTransitionType.FullScreenFadingOut, delayOutMaskDuration: AtOnce));

    public static void OpenGameSceneWithMaskWaiting(bool isLoadGameScene, string interPlacement, BridgeMaskTransitionInfo maskInInfo, BridgeMaskTransitionInfo maskOutInfo) =>
        Cover(interPlacement, maskInInfo, () => IEnterRun(isLoadGameScene, maskOutInfo));

    public static void ExitGameSceneWithMaskWaiting(string interPlacement, Action? fullScreenCallback)
    {
        GameController.StopPlayer();
        OpenHomeSceneWithMaskWaiting(interPlacement, new(MaskTransitionType.FullScreenFadingIn, fullScreenCallback), new(MaskTransitionType.FullScreenFadingOut));
    }

    public static void OpenHomeSceneWithMaskWaiting(string interPlacement, BridgeMaskTransitionInfo maskInInfo, BridgeMaskTransitionInfo maskOutInfo) =>
        Cover(interPlacement, maskInInfo, () => IGoHome(maskOutInfo));

    public static void PlayMaskTransition(BridgeMaskTransitionInfo maskTransitionInfo) => MaskTransitionController.PlayMaskTransition(maskTransitionInfo);

    /// <summary>First the caller's own work behind the mask, then perhaps a sponsor, then the way.</summary>
    static void Cover(string interPlacement, BridgeMaskTransitionInfo maskIn, Func<IEnumerator> way)
    {
        maskIn.maskFullScreenCallback += () =>
        {
            if (string.IsNullOrEmpty(interPlacement)) Take(way());
            else ShowInterstitial(interPlacement, () => Take(way()));
        };
        PlayMaskTransition(maskIn);
    }

    static void Take(IEnumerator way)
    {
        RoutineManager.Singleton.stopRoutine(s_way);
        s_floor?.Stop();
        s_way = RoutineManager.Singleton.startRoutine(way);
    }

    static IEnumerator IEnterRun(bool isLoadGameScene, BridgeMaskTransitionInfo maskOut)
    {
        var arrived = false;
        var until = Time.RealNow + LongestWay;
        s_floor = RoutineManager.Singleton.startRoutineWaitable(IPrepareFloor(isLoadGameScene, () => arrived = true));
        while (s_floor is { IsRunning: true } && Time.RealNow < until) yield return null;
        if (!arrived)
        {
            // The run is saved as it was: it can be taken up from home.
            s_floor?.Stop();
            Log.Error($"the floor '{LevelManager.instance?.levelName ?? GetTargetLevelPath()}' does not come: back home");
            yield return MainController.ILoadSceneWaiting(SceneType.Home);
            ShowNotice(Texts.Get("notice-no-floor"));
        }
        PlayMaskTransition(maskOut);
    }

    static IEnumerator IPrepareFloor(bool isLoadGameScene, Action arrived)
    {
        if (isLoadGameScene) yield return MainController.ILoadSceneWaiting(SceneType.Game);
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
        PlayMaskTransition(maskOut);
    }
}

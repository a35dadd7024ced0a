namespace Wickward.Game;

/// <summary>Into a run, from floor to floor, and home again.</summary>
public static partial class ModuleBridge
{
    public static void PlayGame() => SelectCharacterBridge.PlayGame();
    public static void PlayGameWithMaskWaitingFromHome(string interPlacement, Action? fullScreenCallback) => Unbuilt.Note("the way into a run");
    public static void PlayGameWithMaskWaitingFromGame(Action? fullScreenCallback) => Unbuilt.Note("the way to the next floor");
    public static void ExitGameSceneWithMaskWaiting(string interPlacement, Action? fullScreenCallback) => Unbuilt.Note("the way home");
    public static void PlayMaskTransition(BridgeMaskTransitionInfo maskTransitionInfo) => MaskTransitionController.PlayMaskTransition(maskTransitionInfo);

    public static void ShowInterstitial(string location, Action? doAction) => AdsManager.ShowInterstitial(location, doAction);
    public static void ShowVideoReward(string placement, Action doAction) => AdsManager.ShowVideoReward(placement, doAction);

    public static void RegisterUpdateManaEvent(Action<float> function) => GameController.updateManaEvent += function;
    public static void UnregisterUpdateManaEvent(Action<float> function) => GameController.updateManaEvent -= function;
    public static void RegisterLevelLoadedEvent(Action function) => GameController.levelLoadedEvent += function;
    public static void UnregisterLevelLoadedEvent(Action function) => GameController.levelLoadedEvent -= function;
    public static void RegisterDoTrigger(Action<string, bool, SceneObject?> function) => GameController.triggerEvent += function;
    public static void UnregisterDoTrigger(Action<string, bool, SceneObject?> function) => GameController.triggerEvent -= function;
}

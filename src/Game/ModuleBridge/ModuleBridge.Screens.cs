namespace Wickward.Game;

/// <summary>Ways between the screens: into a run, from floor to floor, and home again.</summary>
public static partial class ModuleBridge
{
    public static void PlayGameWithMaskWaitingFromHome(string interPlacement, Action? fullScreenCallback) => Travel.FromHomeIntoRun(interPlacement, fullScreenCallback);
    public static void PlayGameWithMaskWaitingFromGame(Action? fullScreenCallback) => Travel.ToNextFloor(fullScreenCallback);
    public static void OpenGameSceneWithMaskWaiting(bool isLoadGameScene, string interPlacement, BridgeMaskTransitionInfo maskInInfo, BridgeMaskTransitionInfo maskOutInfo) =>
        Travel.ToFloor(isLoadGameScene, interPlacement, maskInInfo, maskOutInfo);
    public static void ExitGameSceneWithMaskWaiting(string interPlacement, Action? fullScreenCallback) => Travel.Home(interPlacement, fullScreenCallback);
    public static void OpenHomeSceneWithMaskWaiting(string interPlacement, BridgeMaskTransitionInfo maskInInfo, BridgeMaskTransitionInfo maskOutInfo) =>
        Travel.Home(interPlacement, maskInInfo, maskOutInfo);
    public static void PlayMaskTransition(BridgeMaskTransitionInfo maskTransitionInfo) => MaskTransitionController.PlayMaskTransition(maskTransitionInfo);
}

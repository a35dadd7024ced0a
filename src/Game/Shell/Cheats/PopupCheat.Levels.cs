namespace Wickward.Game;

/// <summary>Words of the console that lead to a floor.</summary>
public sealed partial class PopupCheat
{
    const float MaskRest = 0.25f;

    static bool IsOnGameScene() => GameSceneManager.Instance is { currentSceneType: SceneType.Game };

    void GoEventRoom(string[] words)
    {
        if (words is not [var index, ..] || MapBridge.GetEventIndexLayoutName(index) is not { Length: > 0 } name) return;
        MapBridge.UpdateCheatEventIndexData(true, index);
        GoExactLevel(name);
    }

    /// <summary>Loads this floor instead of the planned one, once.</summary>
    void GoExactLevel(string name)
    {
        if (!IsOnGameScene() || name == "") return;
        CheatBridge.UpdateLevelLayoutName(name);
        CheatBridge.UpdateIsActiveLoadExactLevel(true);
        CloseOnClick();
        MaskTransitionController.PlayMaskTransition(new(MaskTransitionType.TopRightToBottomLeft, static () => Travel.ToNextFloor(null), delayOutMaskDuration: MaskRest));
    }
}

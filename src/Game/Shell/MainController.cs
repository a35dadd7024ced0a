namespace Wickward.Game;

/// <summary>Every change of screen is announced here: the objects that own screens, popups and notices listen.</summary>
public static partial class MainController
{
    public static event Action<SceneType>? openSceneEvent;
    public static event Action<SceneType>? openSceneRoutineEvent;
    public static event Action<bool, Action?>? sceneTransitionEvent;
    public static event Action<SceneType>? readySceneEvent;
    public static event Action? finishPopupEvent;
    public static event Action<CircleLoadingMaskInfo>? activeLoadingEvent;
    public static event Action<string, SpriteFrame?>? noticeEvent;
    public static event Action? showConsoleLogEvent;
    public static event Action<bool>? playerDashStateEvent;
    public static event Action<HomeUIPanelState>? preOpenHomePanelEvent;
    public static event Action<HomeUIPanelState>? openHomePanelEvent;
    public static event Action<HomeUIPanelState>? postOpenHomePanelEvent;
    public static event Action<GameUIPanelState>? openGamePanelEvent;
    public static event Action<PopupData>? openPopupEvent;
    public static event Action<PopupData>? closePopupEvent;
    public static event Action<PopupType>? finishClosingPopupEvent;
    public static event Action? clearAllPrevPopupEvent;
    public static event Action? toggleCheatSkipEvent;
    public static event Action? toggleCheatWorldInfoEvent;

    /// <summary>Once, at start-up: what the player owned before there were features.</summary>
    public static void LoadConfig(string storeConfig)
    {
        MainModel.LoadConfig(storeConfig);
        UserModel.LoadConfig();
    }

    public static void OpenScene(SceneType sceneType) => Events.Raise(openSceneEvent, sceneType);
    public static void DoSceneTrasition(bool isOpen, Action? action) => Events.Raise(sceneTransitionEvent, isOpen, action);
    public static void SceneReady(SceneType sceneType) => Events.Raise(readySceneEvent, sceneType);
    public static void FinishPopup() => Events.Raise(finishPopupEvent);
    public static void ActiveLoading(CircleLoadingMaskInfo maskInfo) => Events.Raise(activeLoadingEvent, maskInfo);
    public static void ShowNotice(string message, SpriteFrame? icon = null) => Events.Raise(noticeEvent, message, icon);
    public static void ToggleConsoleLog() => Events.Raise(showConsoleLogEvent);
    public static void UpdatePlayerDashState(bool isDash) => Events.Raise(playerDashStateEvent, isDash);
    public static void OpenGamePanel(GameUIPanelState state) => Events.Raise(openGamePanelEvent, state);
    public static void OpenPopup(PopupData popupData) => Events.Raise(openPopupEvent, popupData);
    public static void ClosePopup(PopupData popupData) => Events.Raise(closePopupEvent, popupData);
    public static void FinishClosingPopup(PopupType popupType) => Events.Raise(finishClosingPopupEvent, popupType);
    public static void ClearAllPrevPopup() => Events.Raise(clearAllPrevPopupEvent);
    public static void ToggleCheatSkip() => Events.Raise(toggleCheatSkipEvent);
    public static void ToggleCheatWorldInfo() => Events.Raise(toggleCheatWorldInfoEvent);

    /// <summary>Before, at and after the change, in this order: unlock announcements look first, walk-throughs last.</summary>
    public static void OpenHomePanel(HomeUIPanelState state)
    {
        Events.Raise(preOpenHomePanelEvent, state);
        Events.Raise(openHomePanelEvent, state);
        Events.Raise(postOpenHomePanelEvent, state);
    }
}

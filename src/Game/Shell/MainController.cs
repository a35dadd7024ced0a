namespace Wickward.Game;

/// <summary>The signals for changes of screens, panels and popups, and for notices. The objects that show them listen here.</summary>
public static partial class MainController
{
    public static Signal<SceneType> openSceneEvent = new();
    public static Signal<SceneType> openSceneRoutineEvent = new();
    public static Signal<bool, Action?> sceneTransitionEvent = new();
    /// <summary>Raised when the new screen is visible.</summary>
    public static Signal<SceneType> readySceneEvent = new();
    /// <summary>Raised when the last popup has closed.</summary>
    public static Signal finishPopupEvent = new();
    public static Signal<CircleLoadingMaskInfo> activeLoadingEvent = new();
    /// <summary>Raised with a short notice to show over everything else.</summary>
    public static Signal<string, SpriteFrame?> noticeEvent = new();
    public static Signal showConsoleLogEvent = new();
    public static Signal<bool> playerDashStateEvent = new();
    /// <summary>Raised before a panel at home opens; announcements of new features come first.</summary>
    public static Signal<HomeUIPanelState> preOpenHomePanelEvent = new();
    public static Signal<HomeUIPanelState> openHomePanelEvent = new();
    /// <summary>Raised after a panel at home has opened.</summary>
    public static Signal<HomeUIPanelState> postOpenHomePanelEvent = new();
    public static Signal<GameUIPanelState> openGamePanelEvent = new();
    public static Signal<PopupData> openPopupEvent = new();
    public static Signal<PopupData> closePopupEvent = new();
    /// <summary>Raised when a popup is gone.</summary>
    public static Signal<PopupType> finishClosingPopupEvent = new();
    /// <summary>Raised to close all popups, before another screen comes.</summary>
    public static Signal clearAllPrevPopupEvent = new();
    public static Signal toggleCheatSkipEvent = new();
    public static Signal toggleCheatWorldInfoEvent = new();

    /// <summary>Loads what was saved before there were features. Call once at start-up.</summary>
    public static void LoadConfig(string storeConfig)
    {
        MainModel.LoadConfig(storeConfig);
        UserModel.LoadConfig();
    }

    public static void OpenScene(SceneType sceneType) => openSceneEvent.Raise(sceneType);
    public static void DoSceneTrasition(bool isOpen, Action? action) => sceneTransitionEvent.Raise(isOpen, action);
    public static void SceneReady(SceneType sceneType) => readySceneEvent.Raise(sceneType);
    public static void FinishPopup() => finishPopupEvent.Raise();
    public static void ActiveLoading(CircleLoadingMaskInfo maskInfo) => activeLoadingEvent.Raise(maskInfo);
    public static void ShowNotice(string message, SpriteFrame? icon = null) => noticeEvent.Raise(message, icon);
    public static void ToggleConsoleLog() => showConsoleLogEvent.Raise();
    public static void UpdatePlayerDashState(bool isDash) => playerDashStateEvent.Raise(isDash);
    public static void OpenGamePanel(GameUIPanelState state) => openGamePanelEvent.Raise(state);
    public static void OpenPopup(PopupData popupData) => openPopupEvent.Raise(popupData);
    public static void ClosePopup(PopupData popupData) => closePopupEvent.Raise(popupData);
    public static void OpenPopup(PopupType type, object? about = null) => OpenPopup(new PopupData(type, true, false, about));
    public static void ClosePopup(PopupType type) => ClosePopup(new PopupData(type, true, false));
    public static void FinishClosingPopup(PopupType popupType) => finishClosingPopupEvent.Raise(popupType);
    public static void ClearAllPrevPopup() => clearAllPrevPopupEvent.Raise();
    public static void ToggleCheatSkip() => toggleCheatSkipEvent.Raise();
    public static void ToggleCheatWorldInfo() => toggleCheatWorldInfoEvent.Raise();

    /// <summary>Opens a panel at home, with a signal before, at and after the change.</summary>
    public static void OpenHomePanel(HomeUIPanelState state)
    {
        preOpenHomePanelEvent.Raise(state);
        openHomePanelEvent.Raise(state);
        postOpenHomePanelEvent.Raise(state);
    }

    /// <summary>Leads back to the home screen itself.</summary>
    public static void OpenHomePanel() => OpenHomePanel(HomeUIPanelState.Home);
}

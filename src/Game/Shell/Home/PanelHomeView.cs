using System.Collections;

namespace Wickward.Game;

/// <summary>The first panel at home. From here the player goes into a run, and into every feature that lives between runs.</summary>
public sealed partial class PanelHomeView : Component
{
    /// <summary>Entry i belongs to premium skin i + 1.</summary>
    List<SceneObject> m_premiumSkinButtons = [];
    /// <summary>The part of the screen with these doors: hidden until a weapon was borrowed.</summary>
    SceneObject m_fittingRoom = null!;
    /// <summary>Who has never finished a run has none to look at.</summary>
    SceneObject m_lastRun = null!;
    Routine? m_openUIWhenBackToHomeRoutine, m_openPremiumSkinRoutine;

    protected override void Awake()
    {
        MainController.closePopupEvent += OnClosePopup;
        MainController.finishPopupEvent += OnFinishPopup;
        MainController.openHomePanelEvent += OnHomeChange;
        Calendar.newDayEvent += OnNewDay;
    }

    /// <summary>Everybody who listens at home is awake now.</summary>
    protected override void Start()
    {
        // The numbers in all panels are those of whoever goes next.
        ClassBridge.RegisterModifiers();
        MainController.OpenHomePanel(HomeUIPanelState.Home);
        if (MapBridge.HasRunToContinue) MainController.OpenPopup(PopupType.ContinueSaveGame);
    }

    void OnNewDay() => HomeBadges.Update();

    void OnHomeChange(HomeUIPanelState state)
    {
        if (state != HomeUIPanelState.Home) return;
        for (var i = 0; i < m_premiumSkinButtons.Count; i++) m_premiumSkinButtons[i].SetActive(WeaponModel.m_premiumSkinWeaponIdList.Contains(i + 1));
        m_fittingRoom.SetActive(m_premiumSkinButtons.Exists(static door => door.ActiveSelf));
        ShowLastRun();
        HomeBadges.Update();
        if (PanelHomeModel.IsHasUIShowWhenBackToHome())
        {
            StopRoutine(m_openUIWhenBackToHomeRoutine);
            m_openUIWhenBackToHomeRoutine = StartRoutine(IOpenUIWhenBackToHome());
        }
        else ShowPremiumSkin();
    }

    /// <summary>While one is still down there, his run has no end to tell of.</summary>
    void ShowLastRun()
    {
        m_lastRun.SetActive(PanelCompleteBridge.GetShowPanelCompleteCount() > 0 && !MapBridge.HasRunToContinue);
        m_lastRun.Find("news")!.SetActive(PanelCompleteLogic.HasFreeDoubling);
    }

    /// <summary>One panel for each arrival; the next one comes when the player is back from it.</summary>
    static IEnumerator IOpenUIWhenBackToHome()
    {
        yield return null;
        if (PanelHomeModel.IsHasUIShowWhenBackToHome()) MainController.OpenHomePanel(PanelHomeController.DequeueUIShowWhenBackToHome());
    }

    void OnFinishPopup()
    {
        ShowLastRun();
        if (SystemVariable.updateReady) MainController.OpenPopup(PopupType.Update);
        ShowPremiumSkin();
    }

    void OnClosePopup(PopupData popupData) => HomeBadges.Update();

    void ShowPremiumSkin()
    {
        if (WeaponBridge.GetCachedPremiumWeaponIdLastRun() <= 0) return;
        StopRoutine(m_openPremiumSkinRoutine);
        m_openPremiumSkinRoutine = StartRoutine(IShowPopupPremiumSkin());
    }

    /// <summary>Never into a walk-through: then the skin is shown another time.</summary>
    static IEnumerator IShowPopupPremiumSkin()
    {
        yield return Wait.EndOfFrame;
        yield return null;
        yield return null;
        if (ResearchBridge.isHasTutorial || !PanelHomeModel.IsDoneTutorialButtonPlay() || UnlockTutorialBridge.IsShowing()) yield break;
        MainController.OpenPopup(PopupType.PremiumSkin, WeaponBridge.GetCachedPremiumWeaponIdLastRun());
        WeaponBridge.ClearCachedPremiumWeaponIdLastRun();
    }
}

using System.Collections;

namespace Wickward.Game;

/// <summary>The first panel at home. From here the player goes into a run, and into every feature that lives between runs.</summary>
public sealed partial class PanelHomeView : Component
{
    /// <summary>Entry i belongs to premium skin i + 1.</summary>
    List<SceneObject> m_premiumSkinButtons = [];
    /// <summary>Who has never finished a run has none to look at.</summary>
    SceneObject m_lastRun = null!;
    Routine? m_openUIWhenBackToHomeRoutine, m_openPremiumSkinRoutine;

    protected override void Awake()
    {
        MainController.closePopupEvent += OnClosePopup;
        ModuleBridge.RegisterFinishPopupEvent(OnFinishPopup);
        ModuleBridge.RegisterOpenHomePanelEvent(OnHomeChange);
        Calendar.newDayEvent += OnNewDay;
    }

    /// <summary>Everybody who listens at home is awake now.</summary>
    protected override void Start()
    {
        // The numbers in all panels are those of whoever goes next.
        ClassBridge.RegisterModifiers();
        ModuleBridge.OpenHomePanel();
        if (MapBridge.HasRunToContinue) ModuleBridge.OpenContinueSaveGamePopup();
    }

    void OnNewDay() => ModuleBridge.UpdateFeatureNotificationState();

    void OnHomeChange(HomeUIPanelState state)
    {
        if (state != HomeUIPanelState.Home) return;
        for (var i = 0; i < m_premiumSkinButtons.Count; i++) m_premiumSkinButtons[i].SetActive(WeaponModel.m_premiumSkinWeaponIdList.Contains(i + 1));
        ShowLastRun();
        ModuleBridge.UpdateFeatureNotificationState();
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
        m_lastRun.SetActive(ModuleBridge.GetRunIndex() > 0 && !MapBridge.HasRunToContinue);
        m_lastRun.Find("news")!.SetActive(PanelCompleteLogic.HasFreeDoubling);
    }

    /// <summary>One panel for each arrival; the next one comes when the player is back from it.</summary>
    static IEnumerator IOpenUIWhenBackToHome()
    {
        yield return null;
        if (PanelHomeModel.IsHasUIShowWhenBackToHome()) ModuleBridge.OpenExactPanel(PanelHomeController.DequeueUIShowWhenBackToHome());
    }

    void OnFinishPopup()
    {
        ShowLastRun();
        if (SystemVariable.updateReady) ModuleBridge.OpenUpdatePopup();
        ShowPremiumSkin();
    }

    void OnClosePopup(PopupData popupData) => ModuleBridge.UpdateFeatureNotificationState();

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
        ModuleBridge.OpenPremiumSkinPopup(WeaponBridge.GetCachedPremiumWeaponIdLastRun());
        WeaponBridge.ClearCachedPremiumWeaponIdLastRun();
    }
}

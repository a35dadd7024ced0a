using System.Collections;

namespace Wickward.Game;

/// <summary>Tasks of the screen of a run that are done once for each floor.</summary>
public sealed partial class IngameUI
{
    /// <summary>Seconds after which everything of a continued run is in place.</summary>
    const float Settled = 0.5f;

    void OnLevelLoaded()
    {
        if (!ResourceBridge.HasRemoveAds()) AdsManager.LoadInterstitial();
        GameController.ActiveInput(true);
        GameController.ResumePlayer();
        TrackingManager.Log("FLOOR_START", ("level_name", MapBridge.GetTargetLevelPath()));
        CheckAndShowInAppReview();
        StartRoutine(EndContinuing());
        if (TraitBridge.GetTraitBoosterConfig() is { showAtBoss: true } && MapBridge.IsCurrentLevelBoss() || MapBridge.worldLevelIndex == 0) StartRoutine(OfferTrait());
    }

    void OnSceneReady(SceneType scene)
    {
        if (scene != SceneType.Game) return;
        GameController.Ready();
        if (!MapBridge.IsStartFromSaveGame() && MapBridge.worldLevelIndex == 0) SavedRun.Save();
    }

    static IEnumerator EndContinuing()
    {
        yield return Wait.Seconds(Settled);
        if (MapBridge.IsStartFromSaveGame()) MapBridge.UpdateIsStartFromSaveGame(false);
    }

    static IEnumerator OfferTrait()
    {
        if (MapBridge.IsStartFromSaveGame()) yield break;
        yield return Wait.Seconds(Settled);
        while (MainModel.inCutscene) yield return null;
        if (TraitBridge.GetTraitBoosterConfig() != null && TraitBridge.GetTraitUnlockCondition() is { Unlocked: true }) MainController.OpenPopup(PopupType.TraitBoosterIngame);
    }

    static bool m_canShowInAppReview
    {
        get
        {
            if (UserModel.appReviewed || MapBridge.levelCompletedInSession < 1 || string.IsNullOrEmpty(RemoteConfig.GetValue<string>("SHOW_IN_APP_REVIEW"))) return false;
            var here = new InAppReviewLevelData
            {
                runIndex = PanelCompleteBridge.GetShowPanelCompleteCount(),
                levelIndex = MapBridge.worldLevelIndex,
                worldIndex = MapBridge.worldIndex,
                ngplusIndex = MapBridge.GetCurrentCompleteGameTime(),
            };
            return RemoteConfig.GetJsonValue<InAppReviewData>("SHOW_IN_APP_REVIEW")?.data?.Contains(here) == true;
        }
    }

    static void CheckAndShowInAppReview()
    {
        if (!m_canShowInAppReview) return;
        InAppReviewManager.Rate(success =>
        {
            if (!success) return;
            UserModel.appReviewed = true;
            UserModel.SaveAllInfo();
            TrackingManager.Log("IMPRESSION_IN_APP_REVIEW");
        });
    }
}

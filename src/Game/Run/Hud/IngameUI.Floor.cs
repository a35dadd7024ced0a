using System.Collections;

namespace Wickward.Game;

/// <summary>What happens once for each floor, as soon as it stands.</summary>
public sealed partial class IngameUI
{
    /// <summary>Until then everything that a continued run brings back has found its place.</summary>
    const float Settled = 0.5f;

    void OnLevelLoaded()
    {
        if (!ModuleBridge.HasRemoveAds()) AdsManager.LoadInterstitial();
        GameController.ActiveInput(true);
        GameController.ResumePlayer();
        TrackingManager.Log("FLOOR_START", ("level_name", ModuleBridge.GetTargetLevelPath()));
        CheckAndShowInAppReview();
        StartRoutine(EndContinuing());
        if (TraitBridge.GetTraitBoosterConfig() is { showAtBoss: true } && ModuleBridge.IsCurrentLevelBoss() || ModuleBridge.GetLevelIndex() == 0) StartRoutine(OfferTrait());
    }

    void OnSceneReady(SceneType scene)
    {
        if (scene != SceneType.Game) return;
        GameController.Ready();
        if (!ModuleBridge.isStartFromSaveGame && ModuleBridge.GetLevelIndex() == 0) ModuleBridge.SaveAllSaveGameData();
    }

    static IEnumerator EndContinuing()
    {
        yield return Wait.Seconds(Settled);
        if (ModuleBridge.isStartFromSaveGame) MapBridge.UpdateIsStartFromSaveGame(false);
    }

    static IEnumerator OfferTrait()
    {
        if (ModuleBridge.isStartFromSaveGame) yield break;
        yield return Wait.Seconds(Settled);
        while (MainModel.inCutscene) yield return null;
        if (TraitBridge.GetTraitBoosterConfig() != null && TraitBridge.GetTraitUnlockCondition() is { Unlocked: true }) ModuleBridge.OpenTraitBoosterPopup();
    }

    static bool m_canShowInAppReview
    {
        get
        {
            if (UserModel.appReviewed || ModuleBridge.GetLevelCompletedInSession() < 1 || string.IsNullOrEmpty(ModuleBridge.GetRemoteConfig<string>("SHOW_IN_APP_REVIEW"))) return false;
            var here = new InAppReviewLevelData
            {
                runIndex = ModuleBridge.GetRunIndex(),
                levelIndex = ModuleBridge.GetLevelIndex(),
                worldIndex = ModuleBridge.GetWorldIndex(),
                ngplusIndex = ModuleBridge.GetCurrentCompleteGameTime(),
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

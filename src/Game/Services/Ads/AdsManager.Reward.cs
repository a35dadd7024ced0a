namespace Wickward.Game;

/// <summary>Sponsors that are watched for a reward.</summary>
public static partial class AdsManager
{
    static bool m_rewardBusy, m_rewarded;
    static Action? m_doActionAdsReward;

    /// <summary>Raised when a reward is paid, also where nothing had to be watched for it.</summary>
    public static Signal rewardedEvent = new();

    public static void LoadRewardedAd() => Service.LoadRewarded(static () => RoutineManager.Singleton.delayedCall(Retry, LoadRewardedAd));

    /// <summary>Shows a sponsor, and runs the action as its reward: once when the sponsor was watched to the end, never when it was closed early.</summary>
    public static void ShowVideoReward(string location, Action? doAction)
    {
        if (ResourceBridge.HasRemoveAds())
        {
            Reward(doAction);
            return;
        }
        // A second request while a sponsor is shown is ignored.
        if (Showing) return;
        if (!m_ready || !Service.HasRewarded)
        {
            MainController.ShowNotice(Texts.Get("notice-no-sponsor"));
            return;
        }
        // Switching the hero's input off and on releases all keys that are held down.
        GameController.ActiveInput(false);
        if (!MainModel.inCutscene) GameController.ActiveInput(true);
        (m_rewardBusy, m_rewarded, m_doActionAdsReward) = (true, false, doAction);
        ShowMask(true);
        // The game stands still from now on, so that the hero is not struck behind the mask.
        Hold();
        RoutineManager.Singleton.realTimeDelayCall(Mask, () => Service.ShowRewarded($"WATCH_AD_{location.ToUpperInvariant()}",
            new AdShow(OnRewardedShown, OnRewardEarned, OnRewardedClosed, OnRewardedFailed)));
    }

    static void OnRewardedShown()
    {
        ShowMask(false);
        TrackingManager.VideoRewardShow();
    }

    static void OnRewardEarned()
    {
        m_rewarded = true;
        // After a rewarded sponsor, the next one between screens comes later.
        var reset = RemoteConfig.GetValue<float>("TIME_RESET_DELAY_INTER_BY_REWARD");
        if (m_showInterCountUp >= reset) m_lastTimeShowInterstitial = Time.RealNow - reset;
    }

    static void OnRewardedClosed()
    {
        EndRewarded(m_rewarded);
        if (m_rewarded) TrackingManager.VideoRewardComplete();
    }

    static void OnRewardedFailed()
    {
        EndRewarded(pays: false);
        MainController.ShowNotice(Texts.Get("notice-no-sponsor"));
    }

    static void EndRewarded(bool pays)
    {
        m_rewardBusy = false;
        Release();
        ShowMask(false);
        var reward = m_doActionAdsReward;
        m_doActionAdsReward = null;
        if (pays) Reward(reward);
        LoadRewardedAd();
    }

    static void Reward(Action? action)
    {
        rewardedEvent.Raise();
        action?.Invoke();
    }
}

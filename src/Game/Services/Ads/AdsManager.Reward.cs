namespace Wickward.Game;

/// <summary>Pictures that are watched for a reward.</summary>
public static partial class AdsManager
{
    static bool m_rewardBusy, m_rewarded;
    static Action? m_doActionAdsReward;

    /// <summary>A reward is paid, also where nothing had to be watched for it.</summary>
    public static Signal rewardedEvent = new();

    public static void LoadRewardedAd() => Service.LoadRewarded(static () => RoutineManager.Singleton.delayedCall(Retry, LoadRewardedAd));

    /// <summary>The action is the reward: it runs once when it was earned, and never when the picture was closed early.</summary>
    public static void ShowVideoReward(string location, Action? doAction)
    {
        if (ResourceBridge.HasRemoveAds())
        {
            Reward(doAction);
            return;
        }
        // A second wish while a picture is on its way or up asks for nothing new.
        if (Showing) return;
        if (!m_ready || !Service.HasRewarded)
        {
            MainController.ShowNotice(Texts.Get("notice-no-sponsor"));
            return;
        }
        // Whatever the hero was holding down is let go.
        GameController.ActiveInput(false);
        if (!MainModel.inCutscene) GameController.ActiveInput(true);
        (m_rewardBusy, m_rewarded, m_doActionAdsReward) = (true, false, doAction);
        ShowMask(true);
        // Nobody is struck behind the mask.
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
        // It counts like an interstitial that was shown a while ago.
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

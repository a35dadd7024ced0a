namespace Wickward.Game;

/// <summary>Five kind words: a ladder that is climbed anew each day, a step for every sponsor that one hears out.</summary>
public static class FreeRewardBridge
{
    public const string FREE_REWARD_NOTI_ID = "free-reward-noti-available", KEY_RESET_DATE_TIME = "feature-free-reward-reset-date-time",
        KEY_PROGRESS = "feature-free-reward-progress", SHOWN_NOTIFICATION = "feature-free-reward-shown-notification";

    static FreeRewardModel m_model = new(new());

    public static void Init(FreeRewardConfigObject config) => m_model = new(config);

    public static IReadOnlyList<RewardEntry> GetFreeRewards() => m_model.config.rewards;
    /// <summary>Steps taken today: the one on offer.</summary>
    public static int Progress => m_model.Progress;
    /// <summary>Local midnight: names the day for which a sponsor was asked.</summary>
    public static DateTime DayEnd => m_model.DayEnd;

    /// <summary>
    /// Pays a step, and offers the next. Who was still listening when the day ended gets what he was promised, and stands at the bottom
    /// all the same. False when this step is not on offer.
    /// </summary>
    public static bool Claim(int step, DateTime day)
    {
        if (day == DayEnd)
        {
            if (step != Progress) return false;
            m_model.Progress = step + 1;
        }
        GetFreeRewards()[step].ClaimReward(1, 0, RewardRoundingMode.Ceil);
        return true;
    }

    /// <summary>Lit each day until somebody has looked.</summary>
    public static void UpdateNotificationState() => NotificationBridge.UpdateReceiver(FREE_REWARD_NOTI_ID, !m_model.ShownNotification);

    public static void OnOpenFreeRewardPopup()
    {
        m_model.ShownNotification = true;
        NotificationBridge.UpdateReceiver(FREE_REWARD_NOTI_ID, false);
    }
}

namespace Wickward.Game;

/// <summary>Time played today, what was claimed for it, and the prizes of a wheel that is still turning.</summary>
public sealed class LuckyWheelModel
{
    const string S_KEY_FEATURE_LUCKY_WHEEL_PLAYING_TIME = "feature-lucky-wheel-playing-time", S_KEY_FEATURE_LUCKY_WHEEL_CURRENT_DATE = "feature-lucky-wheel-current-date",
        S_KEY_FEATURE_LUCKY_WHEEL_CLAIMED_QUESTS = "feature-lucky-wheel-claimed-quests", PendingSpin = "x-wheel-pending-spin";

    readonly Dictionary<int, int> m_claimedQuests;

    public LuckyWheelModel(LuckyWheelConfigObject config)
    {
        this.config = config;
        PlayingTime = Store.GetFloat(S_KEY_FEATURE_LUCKY_WHEEL_PLAYING_TIME);
        CurrentDate = new(S_KEY_FEATURE_LUCKY_WHEEL_CURRENT_DATE, Period.Day, dueAtFirst: false);
        m_claimedQuests = ModuleDataUtils.GetDicWithConverter<int, int>(S_KEY_FEATURE_LUCKY_WHEEL_CLAIMED_QUESTS);
        Prizes = ModuleDataUtils.GetListWithConverter<int>(PendingSpin);
    }

    public LuckyWheelConfigObject config { get; }
    /// <summary>Seconds played today.</summary>
    public float PlayingTime { get; set; }
    /// <summary>Begin of the next day.</summary>
    public ResetDate CurrentDate { get; }
    /// <summary>Places on the wheel that were drawn and are not paid yet.</summary>
    public List<int> Prizes { get; }

    public int GetQuestClaimCount(int index) => m_claimedQuests.GetValueOrDefault(index);
    public void ClaimQuest(int index) => m_claimedQuests[index] = GetQuestClaimCount(index) + 1;

    public void ResetPlayingTime()
    {
        PlayingTime = 0;
        m_claimedQuests.Clear();
    }

    public void SaveData()
    {
        Store.SetFloat(S_KEY_FEATURE_LUCKY_WHEEL_PLAYING_TIME, PlayingTime);
        CurrentDate.Save();
        ModuleDataUtils.SetDicWithConverter(S_KEY_FEATURE_LUCKY_WHEEL_CLAIMED_QUESTS, m_claimedQuests);
        ModuleDataUtils.SetListWithConverter(PendingSpin, Prizes);
        Store.Save();
    }
}

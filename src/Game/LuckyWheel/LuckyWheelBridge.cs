namespace Wickward.Game;

/// <summary>The wheel at the fair: time spent playing brings chips, and chips turn the wheel.</summary>
public static class LuckyWheelBridge
{
    public const string LUCKY_WHEEL_CLAIM_KEY = "lucky-wheel-claim-available", LUCKY_WHEEL_SINGLE_SPIN_KEY = "lucky-wheel-single-spin-available",
        LUCKY_WHEEL_MULTI_SPIN_KEY = "lucky-wheel-multi-spin-available";
    /// <summary>Names of the two packs that the shop remembers as taken. The double pack holds for ever, the other for a day.</summary>
    public const string DOUBLE_PACK = "lucky-wheel-pack-double", INSTANT_CLAIM_PACK = "lucky-wheel-instant-claim";
    public const int LUCKY_WHEEL_CHIP_RESOURCE_ID = 4, MULTI_SPIN = 10;

    public static void Init(LuckyWheelConfigObject config)
    {
        LuckyWheelController.Init(config);
        StartGifts.Add("chips-", [1, 10, 100], static chips => ResourceBridge.UpdateResource(new BridgeResourceUpdateInfo(LUCKY_WHEEL_CHIP_RESOURCE_ID, chips, false)), atOnce: true);
        StartGifts.Add("played-", [5, 30, 60], static minutes => Update(60 * minutes), atOnce: true);
    }

    public static void SaveData() => LuckyWheelController.Model.SaveData();
    /// <summary>Counts time that is played; seconds of real time.</summary>
    public static void Update(float time) => LuckyWheelController.Update(time);

    /// <summary>Chips to be had each day.</summary>
    public static List<LuckyWheelQuest> GetQuests() => LuckyWheelController.Model.config.quests;
    public static List<LuckyWheelReward> GetRewards() => LuckyWheelController.Model.config.rewards;
    /// <summary>Next local midnight, when the time played and all claims begin anew.</summary>
    public static DateTime GetCurrentDate() => LuckyWheelController.Model.CurrentDate.Next;
    /// <summary>Whole minutes played today.</summary>
    public static int GetPlayedMinutes() => LuckyWheelController.PlayedMinutes;
    /// <summary>Number of times that the quest with this index was claimed today.</summary>
    public static int GetQuestClaimCount(int index) => LuckyWheelController.Model.GetQuestClaimCount(index);
    /// <summary>True when nothing is left to claim of this quest today.</summary>
    public static bool IsClaimed(LuckyWheelQuest quest) => LuckyWheelController.ClaimsLeft(quest) <= 0;
    /// <summary>True when the time is reached and something is left to claim. For quests with a sponsor the caller shows one first.</summary>
    public static bool CanClaim(LuckyWheelQuest quest) => LuckyWheelController.CanClaim(quest);
    /// <summary>Reward of one claim, doubled by the double pack.</summary>
    public static RewardEntry GetReward(LuckyWheelQuest quest) => LuckyWheelController.RewardOf(quest);

    /// <summary>Pays a quest once; false when it is not reached or used up for today. The caller shows the sponsor before, if the quest has one.</summary>
    public static bool Claim(LuckyWheelQuest quest) => LuckyWheelController.Claim(quest);
    /// <summary>Pays all quests that are reached and need no sponsor. Forced, by the pack of the day, pays everything that is left of today.</summary>
    public static bool ClaimAll(bool forced) => LuckyWheelController.ClaimAll(forced);

    /// <summary>Takes the pack that doubles all later claims; false when it was taken before.</summary>
    public static bool TakeDoublePack() => LuckyWheelController.TakeDoublePack();
    /// <summary>Takes the pack that pays all that is left of today's chips; false when nothing is left, or when it was taken today.</summary>
    public static bool TakeInstantClaimPack() => LuckyWheelController.TakeInstantClaimPack();

    /// <summary>
    /// Takes a chip for each turn and draws the prizes. Returns the place where the wheel stops, or -1 without enough chips. Then turn it,
    /// and call <see cref="EndSpin"/>.
    /// </summary>
    public static int Spin(int count) => LuckyWheelController.Spin(count);
    /// <summary>Pays the prizes that <see cref="Spin"/> has drawn; the caller shows them.</summary>
    public static void EndSpin() => LuckyWheelController.EndSpin();

    /// <summary>Lights or clears the dots for chips that can be claimed and for turns that can be paid.</summary>
    public static void UpdateNotificationState()
    {
        LuckyWheelController.FollowDay();
        var chips = ResourceBridge.GetResource(LUCKY_WHEEL_CHIP_RESOURCE_ID);
        NotificationBridge.UpdateReceiver(LUCKY_WHEEL_CLAIM_KEY, GetQuests().Exists(static quest => !quest.hasAds && CanClaim(quest)));
        NotificationBridge.UpdateReceiver(LUCKY_WHEEL_SINGLE_SPIN_KEY, chips is > 0 and < MULTI_SPIN);
        NotificationBridge.UpdateReceiver(LUCKY_WHEEL_MULTI_SPIN_KEY, chips >= MULTI_SPIN);
    }
}

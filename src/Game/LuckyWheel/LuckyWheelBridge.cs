namespace Wickward.Game;

/// <summary>The wheel at the fair: who plays gets chips, and chips turn it.</summary>
public static class LuckyWheelBridge
{
    public const string LUCKY_WHEEL_CLAIM_KEY = "lucky-wheel-claim-available", LUCKY_WHEEL_SINGLE_SPIN_KEY = "lucky-wheel-single-spin-available",
        LUCKY_WHEEL_MULTI_SPIN_KEY = "lucky-wheel-multi-spin-available";
    /// <summary>In the shop's book of packs. The first holds for ever, the second for a day.</summary>
    public const string DOUBLE_PACK = "lucky-wheel-pack-double", INSTANT_CLAIM_PACK = "lucky-wheel-instant-claim";
    public const int LUCKY_WHEEL_CHIP_RESOURCE_ID = 4, MULTI_SPIN = 10;

    public static void Init(LuckyWheelConfigObject config)
    {
        LuckyWheelController.Init(config);
        StartGifts.Add("chips-", [1, 10, 100], static chips => ResourceBridge.UpdateResource(new BridgeResourceUpdateInfo(LUCKY_WHEEL_CHIP_RESOURCE_ID, chips, false)), atOnce: true);
        StartGifts.Add("played-", [5, 30, 60], static minutes => Update(60 * minutes), atOnce: true);
    }

    public static void SaveData() => LuckyWheelController.Model.SaveData();
    /// <summary>Somebody plays; seconds of real time.</summary>
    public static void Update(float time) => LuckyWheelController.Update(time);

    public static List<LuckyWheelQuest> GetQuests() => LuckyWheelController.Model.config.quests;
    public static List<LuckyWheelReward> GetRewards() => LuckyWheelController.Model.config.rewards;
    /// <summary>Local midnight, when the time and all claims begin anew.</summary>
    public static DateTime GetCurrentDate() => LuckyWheelController.Model.CurrentDate.Next;
    /// <summary>Whole minutes of this day.</summary>
    public static int GetPlayedMinutes() => LuckyWheelController.PlayedMinutes;
    public static int GetQuestClaimCount(int index) => LuckyWheelController.Model.GetQuestClaimCount(index);
    public static bool IsClaimed(LuckyWheelQuest quest) => LuckyWheelController.ClaimsLeft(quest) <= 0;
    public static bool CanClaim(LuckyWheelQuest quest) => LuckyWheelController.CanClaim(quest);
    public static RewardEntry GetReward(LuckyWheelQuest quest) => LuckyWheelController.RewardOf(quest);

    /// <summary>Pays once; false when it is not reached or was paid before. Of a quest with a sponsor: after him.</summary>
    public static bool Claim(LuckyWheelQuest quest) => LuckyWheelController.Claim(quest);
    /// <summary>Forced, by the pack of the day: also what is not reached yet.</summary>
    public static bool ClaimAll(bool forced) => LuckyWheelController.ClaimAll(forced);

    /// <summary>From now on each claim pays two. False when it was taken before.</summary>
    public static bool TakeDoublePack() => LuckyWheelController.TakeDoublePack();
    /// <summary>All that is left of today's chips. False when nothing is, or when it was taken today.</summary>
    public static bool TakeInstantClaimPack() => LuckyWheelController.TakeInstantClaimPack();

    /// <summary>Takes a chip a turn and tells at which place the wheel stops; -1 without enough chips. Then turn it, and call <see cref="EndSpin"/>.</summary>
    public static int Spin(int count) => LuckyWheelController.Spin(count);
    public static void EndSpin() => LuckyWheelController.EndSpin();

    public static void UpdateNotificationState()
    {
        LuckyWheelController.FollowDay();
        var chips = ResourceBridge.GetResource(LUCKY_WHEEL_CHIP_RESOURCE_ID);
        NotificationBridge.UpdateReceiver(LUCKY_WHEEL_CLAIM_KEY, GetQuests().Exists(static quest => !quest.hasAds && CanClaim(quest)));
        NotificationBridge.UpdateReceiver(LUCKY_WHEEL_SINGLE_SPIN_KEY, chips is > 0 and < MULTI_SPIN);
        NotificationBridge.UpdateReceiver(LUCKY_WHEEL_MULTI_SPIN_KEY, chips >= MULTI_SPIN);
    }
}

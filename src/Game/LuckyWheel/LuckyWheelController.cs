namespace Wickward.Game;

/// <summary>Counts the time played, pays chips for it, and draws prizes for chips.</summary>
public static class LuckyWheelController
{
    static LuckyWheelModel? m_model;

    public static LuckyWheelModel Model => m_model ??= new(new());

    public static void Init(LuckyWheelConfigObject config)
    {
        m_model = new(config);
        EndSpin();
    }

    /// <summary>Whole minutes played today: rows, claims and badges all compare with this number.</summary>
    public static int PlayedMinutes => (int)(Model.PlayingTime / 60);

    public static void Update(float seconds)
    {
        FollowDay();
        Model.PlayingTime += seconds;
    }

    public static void FollowDay()
    {
        if (!Model.CurrentDate.Follow()) return;
        Model.ResetPlayingTime();
        ShopBridge.RemovePackPurchased(LuckyWheelBridge.INSTANT_CLAIM_PACK);
        Model.SaveData();
    }

    public static int ClaimsLeft(LuckyWheelQuest quest) => quest.claimCount - Model.GetQuestClaimCount(quest.index);
    public static bool CanClaim(LuckyWheelQuest quest) => quest.questValue <= PlayedMinutes && ClaimsLeft(quest) > 0;

    /// <summary>Reward of one claim, doubled by the double pack.</summary>
    public static RewardEntry RewardOf(LuckyWheelQuest quest) => new(quest.reward.rewardItemId, quest.reward.baseAmount * (ShopBridge.IsPackPurchased(LuckyWheelBridge.DOUBLE_PACK) ? 2 : 1));

    public static bool Claim(LuckyWheelQuest quest)
    {
        FollowDay();
        if (!CanClaim(quest)) return false;
        Pay(quest);
        return true;
    }

    /// <summary>Pays all quests that are reached and need no sponsor. Forced pays everything that is left of today.</summary>
    public static bool ClaimAll(bool forced)
    {
        FollowDay();
        var any = false;
        foreach (var quest in Model.config.quests)
            while (forced ? ClaimsLeft(quest) > 0 : !quest.hasAds && CanClaim(quest))
            {
                Pay(quest);
                any = true;
            }
        return any;
    }

    public static bool TakeDoublePack() => Take(LuckyWheelBridge.DOUBLE_PACK);

    public static bool TakeInstantClaimPack()
    {
        FollowDay();
        return Model.config.quests.Exists(static quest => ClaimsLeft(quest) > 0) && Take(LuckyWheelBridge.INSTANT_CLAIM_PACK) && ClaimAll(forced: true);
    }

    static bool Take(string pack)
    {
        if (ShopBridge.IsPackPurchased(pack)) return false;
        ShopBridge.SetPackPurchased(pack);
        Store.Save();
        return true;
    }

    static void Pay(LuckyWheelQuest quest)
    {
        Model.ClaimQuest(quest.index);
        Model.SaveData();
        RewardOf(quest).ClaimReward(1, 0, RewardRoundingMode.Ceil);
    }

    /// <summary>Takes a chip for each turn and draws the prizes. They are saved at once, so that players who leave while the wheel turns get them at the next start.</summary>
    /// <returns>Where the wheel stops; -1 without enough chips.</returns>
    public static int Spin(int count)
    {
        EndSpin();
        if (ResourceBridge.GetResource(LuckyWheelBridge.LUCKY_WHEEL_CHIP_RESOURCE_ID) < count) return -1;
        for (var i = 0; i < count; i++) Model.Prizes.Add(Draw(Model.config.rewards));
        Model.SaveData();
        ResourceBridge.UsingResource(LuckyWheelBridge.LUCKY_WHEEL_CHIP_RESOURCE_ID, count);
        LuckyWheelBridge.UpdateNotificationState();
        return Model.Prizes[0];
    }

    /// <summary>Pays the prizes that were drawn; the caller shows them.</summary>
    public static void EndSpin()
    {
        if (Model.Prizes.Count == 0) return;
        int[] prizes = [.. Model.Prizes];
        Model.Prizes.Clear();
        Model.SaveData();
        foreach (var prize in prizes)
            if (prize >= 0 && prize < Model.config.rewards.Count) Model.config.rewards[prize].reward.ClaimReward(1, 0, RewardRoundingMode.Ceil);
        LuckyWheelBridge.UpdateNotificationState();
    }

    /// <summary>Draws a place on the wheel by the weights.</summary>
    public static int Draw(List<LuckyWheelReward> rewards)
    {
        var sum = 0;
        foreach (var reward in rewards) sum += reward.baseRate;
        var rest = Chance.Range(1, sum + 1);
        for (var i = 0; i < rewards.Count; i++)
        {
            rest -= rewards[i].baseRate;
            if (rest <= 0) return i;
        }
        return 0;
    }
}

namespace Wickward.Player;

/// <summary>Everything that home gives away to somebody who opens each of its doors once between two runs. Eight runs are a day.</summary>
static class HomeGifts
{
    const int RunsADay = 8;

    public static void Take(int run)
    {
        if (run % RunsADay == 0) Clock.Move(TimeSpan.FromDays(1));
        if (IsOpen("shop")) Shop();
        if (IsOpen("idle-tax")) IdleTaxBridge.ClaimIdleTax();
        if (IsOpen("lucky-wheel")) Spin();
        if (IsOpen("free-reward"))
            while (FreeRewardBridge.Progress < FreeRewardBridge.GetFreeRewards().Count) FreeRewardBridge.Claim(FreeRewardBridge.Progress, FreeRewardBridge.DayEnd);
        if (IsOpen("merchant"))
            foreach (var period in Enum.GetValues<Period>()) Empty(MerchantBridge.GetBelt(period));
        if (IsOpen("quest")) Claim();
        if (IsOpen("battle-pass")) BattlePassBridge.Claim();
    }

    static bool IsOpen(string feature) => FeatureBride.HasReachedUnlockCondition(feature);

    static void Shop()
    {
        var shop = ShopBridge.GetConfig();
        foreach (var pack in shop.shopSpecialPackInfos) ShopBridge.TakePack($"{pack.type}", pack.rewards, show: false);
        for (var i = 0; i <= ModuleBridge.GetHighestChapterStageProgress().chapterIndex; i++) ShopBridge.TakePack($"chapter-{i}", shop.shopChapterPackInfos[i].rewards, show: false);
        FirstPurchaseBridge.Claim();
        foreach (var id in BonusResourceBridge.GetBonusGoldEntryId())
            while (BonusResourceBridge.ClaimGold(id)) { }
        foreach (var chest in Enum.GetValues<ShopEquipmentType>()) ShopChest.OpenFree(chest);
    }

    static void Spin()
    {
        LuckyWheelBridge.ClaimAll(false);
        while (LuckyWheelBridge.Spin(1) >= 0) LuckyWheelBridge.EndSpin();
    }

    static void Empty(MerchantBelt belt)
    {
        foreach (var product in belt.Info.products) belt.Take(product);
        for (var i = 0; i < belt.Info.milestones.Count; i++) belt.Collect(i);
    }

    static void Claim()
    {
        foreach (var quest in QuestBridge.GetConfig().questInfos)
            while (QuestBridge.Claim(quest)) { }
        foreach (var round in new[] { QuestBridge.Day, QuestBridge.Week })
        {
            foreach (var wish in round.GetInfos()) round.Claim(wish);
            for (var i = 0; i < round.Milestones.Count; i++) round.ClaimMilestone(i);
        }
    }
}

namespace Wickward.Player;

/// <summary>
/// What a player of middling skill owns after so many runs: he spends what each of them has brought, opens his chests, merges, and
/// wears the best. After <see cref="Session.Open"/> of the home: <c>GrownHero.BeforeFirstWinOf(stage)</c>, then play.
/// </summary>
static class GrownHero
{
    const int Star = 12, PlainKey = 7, GildedKey = 8, FirstNotes = 20, RunsADay = 8, FirstDay = 3, ExperienceOfRun = 4000;
    /// <summary>The run in which each of the eight stages is won for the first time.</summary>
    static readonly int[] s_firstWins = [5, 6, 11, 15, 24, 29, 39, 43];

    /// <summary>Keeps him from finding out new moves.</summary>
    public static bool IsPlain;

    /// <summary>Gold of a run: 560 from the first, 1800 when he begins to win, 3500 from the forty-fifth.</summary>
    static int GoldOf(int run) => run < 5 ? 500 + run * 60 : 1800 + (run - 5) * 43;
    /// <summary>Stars of a run: he wins in the fifth, at once again with a new stage, and later every other time.</summary>
    static int StarsOf(int run) => run switch { 5 => 1, 6 => 2, < 11 => 0, _ => run % 2 };

    public static void BeforeFirstWinOf(int stage) => After(s_firstWins[stage] - 1);

    public static void After(int runs)
    {
        for (var run = 1; run <= runs; run++) Live(run);
        if (runs >= s_firstWins[0]) StartGifts.Want($"won-{Math.Min(Array.FindLastIndex(s_firstWins, won => won <= runs) + 1, s_firstWins.Length - 1)}");
        ModuleBridge.UpdateShowPanelCompleteCount(runs - ModuleBridge.GetRunIndex());
    }

    /// <summary>Lives through a run and spends what it brought. Returns how many things he bought.</summary>
    public static int Live(int run)
    {
        Earn(0, GoldOf(run));
        Earn(Star, StarsOf(run));
        var firstWin = Array.IndexOf(s_firstWins, run) >= 0;
        // Each stage pays a little when he first comes half way, more for its first win, and each chapter has its pack. Some gifts come daily.
        var (plain, gilded, notes) = (StarsOf(run) > 0 ? 1 : 0, 0, StarsOf(run) > 0 ? 3 : 0);
        if (firstWin) (plain, gilded, notes) = (plain + 3, gilded + 2, notes + 15);
        if (run % RunsADay == FirstDay) (plain, gilded, notes) = (plain + 8, gilded + 3, notes + 18);
        Earn(PlainKey, plain);
        Earn(GildedKey, gilded);
        for (; notes > 0; notes--) Earn(FirstNotes + notes % 5, 1);
        ClassMasteryModel.UpdateTotalMasteryExp(0, ExperienceOfRun);
        return Spend();
    }

    /// <summary>Spends all that he has. Returns how many things he bought.</summary>
    public static int Spend()
    {
        while (ShopBridge.GetChest(ShopEquipmentType.Normal).Price(false).Enough && ItemBridge.GetResourceAmountByItem(PlainKey) > 0) ShopChest.Open(ShopEquipmentType.Normal, false);
        while (ItemBridge.GetResourceAmountByItem(GildedKey) > 0) ShopChest.Open(ShopEquipmentType.Premium, false);
        Merge();
        return Buy();
    }

    /// <summary>Gives him another kind of weapon, as good as the one into which everything went so far.</summary>
    public static void ChangeWeapon()
    {
        var best = EquipmentBridge.GetSlotData(0);
        foreach (var piece in EquipmentBridge.GetEquipmentPool().DistinctBy(static piece => piece.weaponType))
        {
            EquipmentBridge.GetSlotData(piece.weaponType).level = best.level;
            EquipmentBridge.UpdateEquipment(piece.id, piece.weaponType, best.rarityId);
        }
    }

    public static void Earn(int item, int amount) => ResourceBridge.UpdateResource(new BridgeResourceUpdateInfo(ItemBridge.GetItemInfo(item).resourceId, amount, false));

    static void Merge()
    {
        EquipmentBridge.QuickMerge();
        while (Array.Find(EquipmentBridge.GetInventory(), static stack => EquipmentBridge.EquipmentCanMerge(stack.equipmentId, stack.rarityId)) is { amount: > 0 } stack)
            EquipmentBridge.MergeTargetEquipment((stack.equipmentId, stack.rarityId), EquipmentMerge.PickMaterials(stack.equipmentId, stack.rarityId)!);
        if (EquipmentBridge.CheckCanAutoEquip()) EquipmentBridge.AutoEquip();
    }

    /// <summary>Buys new moves first, for which he also saves; the rest makes him stronger.</summary>
    static int Buy()
    {
        var bought = 0;
        while (!IsPlain && ResearchBridge.Upgrade(Next)) bought++;
        foreach (var node in ResearchModel.config.researchDatas)
            while (node != Next && IsSmallChange(node) && ResearchBridge.Upgrade(node)) bought++;
        var saved = Next.costInfos.Find(static cost => cost.costTypeId == 0) is { } gold && Next.costInfos[0].CheckCostRequirement(1) ? gold.CalculateCostValue(1) : 0;
        while (BuyCheapest(bought == 0 ? 0 : saved)) bought++;
        return bought;
    }

    static bool BuyCheapest(int saved)
    {
        // Health, strength and armour are worth half as much again to him.
        var best = UpgradeBridge.GetUpgrades().Where(UpgradeBridge.CanUpgrade).MinBy(static upgrade => UpgradeBridge.GetCost(upgrade) * (upgrade.id < 3 ? 2 : 3));
        var slot = EquipmentBridge.CheckCanUpgradeSlot(0) ? EquipmentBridge.GetUpgradeCost(EquipmentBridge.GetSlotData(0).level).goldCost : int.MaxValue;
        // From the first win on the tree stands beside research.
        var lesson = ResearchModel.GetHighestMainNodeUnlocked() > 1 ? UpgradeTreeModel.nodes.Where(static node => node.State == NodeState.Upgradeable).MinBy(UpgradeTreeBridge.GetCost) : null;
        var cost = Math.Min(slot, best == null ? int.MaxValue : UpgradeBridge.GetCost(best));
        if (lesson != null && UpgradeTreeBridge.GetCost(lesson) < cost) return ModuleBridge.playerGold - UpgradeTreeBridge.GetCost(lesson) >= saved && lesson.Upgrade();
        if (cost == int.MaxValue || ModuleBridge.playerGold - cost < saved) return false;
        if (cost != slot) return UpgradeBridge.Upgrade(best!);
        EquipmentBridge.UpgradeSlot(0);
        return true;
    }

    /// <summary>Whether a change leaves the stars for the next new move, and half of the gold.</summary>
    static bool IsSmallChange(ResearchData node) => node.costInfos.TrueForAll(cost =>
        cost.CalculateCostValue(ResearchModel.GetLevel(node) + 1) <= (cost.costTypeId == 0 ? ModuleBridge.playerGold / 2 : ModuleBridge.GetResource(cost.costTypeId) - Next.costInfos[0].CalculateCostValue(1)));

    static ResearchData Next => ResearchModel.config.Find(ResearchModel.GetHighestMainNodeUnlocked(), 0) ?? ResearchModel.config.Find(1, 0)!;
}

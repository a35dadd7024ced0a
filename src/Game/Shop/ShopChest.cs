namespace Wickward.Game;

/// <summary>Opening chests: paid, rolled and in the bag before anybody sees the lid move.</summary>
public static class ShopChest
{
    public const int Many = 10;

    /// <summary>What came out of the last one, in its order.</summary>
    public static List<(int ItemId, int Rarity)> Found { get; } = [];

    public static bool OpenFree(ShopEquipmentType type)
    {
        ShopModel.FollowDay();
        if (ShopModel.GetOpenTimes(type, false) >= ShopBridge.GetChest(type).freeOpenAmount) return Refuse("shop-free-used");
        ShopModel.IncreaseOpenTimes(type, false);
        Roll(type, 1);
        return true;
    }

    /// <summary>A sponsor pays; nothing changes when he does not.</summary>
    public static void OpenSponsored(ShopEquipmentType type, Action then)
    {
        ShopModel.FollowDay();
        if (ShopModel.GetOpenTimes(type, true) >= ShopBridge.GetChest(type).adsOpenAmount)
        {
            Refuse("shop-sponsors-used");
            return;
        }
        var normal = type == ShopEquipmentType.Normal;
        ModuleBridge.ShowVideoReward(normal ? "SHOP_EQUIPMENT_NORMAL" : "SHOP_EQUIPMENT_PREMIUM", () =>
        {
            TrackingManager.Log(normal ? "WATCH_AD_SHOP_EQUIP_NORMAL" : "WATCH_AD_SHOP_EQUIP_PREMIUM", ("world_index", $"{ModuleBridge.GetWorldIndex()}"));
            ShopModel.IncreaseOpenTimes(type, true);
            Roll(type, 1);
            then();
        });
    }

    public static bool Open(ShopEquipmentType type, bool multiple)
    {
        var (item, price, enough, _) = ShopBridge.GetChest(type).Price(multiple);
        if (!enough)
        {
            ModuleBridge.ShowNotice(Texts.Get("shop-keys-missing", price - ItemBridge.GetResourceAmountByItem(item), ItemBridge.GetItemInfo(item).name), ItemBridge.GetItemInfo(item).sprite);
            return false;
        }
        ResourceBridge.UpdateResource(new BridgeResourceUpdateInfo(ItemBridge.GetItemInfo(item).resourceId, -price, false));
        Roll(type, multiple ? Many : 1);
        return true;
    }

    static bool Refuse(string text)
    {
        ModuleBridge.ShowNotice(Texts.Get(text));
        return false;
    }

    static void Roll(ShopEquipmentType type, int amount)
    {
        var (chest, pool) = (ShopBridge.GetChest(type), ItemBridge.GetEquipmentPool());
        Found.Clear();
        for (var i = 0; i < amount; i++) Found.Add((Chance.Pick(pool).id, type == ShopEquipmentType.Normal ? Draw(chest) : DrawPremium(chest)));
        EquipmentBridge.UpdateEquipmentAmount([.. Found.Select(static piece => new EquipmentBridgeInfo(ItemBridge.GetItemInfo(piece.ItemId).equipmentId, piece.Rarity, 1))]);
        RewardBridge.AddCacheReward(Found.ConvertAll(static piece => new RewardBridgeInfo { itemId = piece.ItemId, rarityId = piece.Rarity, amount = 1 }));
        ShopBridge.ReceiveReward();
        QuestBridge.UpdateSummonWeaponQuestProgress(amount);
        ShopBridge.HasRolledGachaPerInstance = true;
        ShopBridge.UpdateEquipmentType(type);
        Store.Save();
    }

    static int DrawPremium(ShopEquipmentItemInfo chest)
    {
        var rolls = ++ShopModel.PremiumChestOpenTimes;
        return chest.milestoneChestCount > 0 && rolls % chest.milestoneChestCount == 0 ? chest.milestoneRarity : Draw(chest);
    }

    static int Draw(ShopEquipmentItemInfo chest)
    {
        var left = Chance.Range(0, chest.rarityInfos.Sum(static info => info.weight));
        foreach (var info in chest.rarityInfos)
            if ((left -= info.weight) < 0) return info.rarity;
        return 0;
    }

    /// <summary>Rolls until the certain one, or 0 when there is none.</summary>
    public static int RollsToMilestone(ShopEquipmentItemInfo chest) => chest.milestoneChestCount <= 0 ? 0 : chest.milestoneChestCount - ShopModel.PremiumChestOpenTimes % chest.milestoneChestCount;
}

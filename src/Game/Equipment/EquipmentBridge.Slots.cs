namespace Wickward.Game;

/// <summary>Raising a slot: whatever is worn in it strikes harder. Paid with gold and with the notes of its weapon type.</summary>
public static partial class EquipmentBridge
{
    /// <summary>A slot was raised since somebody came into the armoury.</summary>
    public static bool UpgradedEquipmentPerInstance { get; set; }

    public static (int scrollCost, int goldCost) GetUpgradeCost(int level) =>
        Config.m_slotUpgradeInfo.Find(row => row.m_level == level) is { } row ? (row.m_scrollCost, row.m_goldCost) : (0, 0);

    /// <summary>The item that pays, or -1.</summary>
    public static int GetScrollTypeRequirement(int weaponType) => Config.m_equipmentUpgradeScrollRequirement.Find(row => row.weaponType == weaponType)?.scrollItemId ?? -1;

    public static bool IsSlotMaxLevel(int weaponType) => GetSlotData(weaponType).level >= Config.m_slotUpgradeInfo.Count;

    public static bool CheckCanUpgradeSlot(int weaponType)
    {
        var scroll = GetScrollTypeRequirement(weaponType);
        var level = GetSlotData(weaponType).level;
        // A level without a price is not for sale.
        if (IsSlotMaxLevel(weaponType) || scroll < 0 || !Config.m_slotUpgradeInfo.Exists(row => row.m_level == level)) return false;
        var (scrollCost, goldCost) = GetUpgradeCost(level);
        return ItemBridge.GetResourceAmountByItem(scroll) >= scrollCost && ResourceBridge.GetResource(ResourceBridge.ID_GOLD) >= goldCost;
    }

    public static void UpgradeSlot(int weaponType)
    {
        if (!CheckCanUpgradeSlot(weaponType))
        {
            MainController.ShowNotice(Texts.Get("equipment-no-materials"));
            return;
        }
        var slot = GetSlotData(weaponType);
        var (scrollCost, goldCost) = GetUpgradeCost(slot.level);
        var before = Attack(weaponType);
        ResourceBridge.UpdateResource(new BridgeResourceUpdateInfo(ResourceBridge.ID_GOLD, -goldCost, false),
            new BridgeResourceUpdateInfo(ItemBridge.GetItemInfo(GetScrollTypeRequirement(weaponType)).resourceId, -scrollCost, false));
        slot.level++;
        UpgradedEquipmentPerInstance = true;
        Refresh(weaponType);
        EquipmentController.upgradeEquipSlotEvent.Raise();
        MainController.ShowNotice($"<color=uncommon>+{Attack(weaponType) - before}</color>", CharacterStatsBridge.GetOutputStatIcon(OutputCharacterStatType.WeaponDamage));
        QuestBridge.UpdateUpgradeEquipmentQuestProgress(weaponType);
        UpdateNotificationState();

        static int Attack(int weapon) => (int)MathF.Ceiling(CharacterStatsBridge.GetOutputStatWith(weapon, OutputCharacterStatType.WeaponDamage, BaseCharacterStatType.Strengh));
    }
}

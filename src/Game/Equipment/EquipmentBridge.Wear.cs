namespace Wickward.Game;

/// <summary>Wearing the best of what is owned, and the news about all that can be done with equipment.</summary>
public static partial class EquipmentBridge
{
    const string S_EQUIPMENT_UPGRADE_AVAILABLE = "upgrade-available", S_EQUIPMENT_MERGE_AVAILABLE = "merge-available",
        S_EQUIPMENT_QUICK_MERGE_AVAILABLE = "quick-merge-available", S_EQUIPMENT_AUTO_EQUIP_AVAILABLE = "auto-equip-available";

    public static bool CheckCanAutoEquip() => EquipmentModel.equipSlotData.Keys.Any(weaponType => GetBetter(weaponType).Length > 0);

    /// <summary>The rarest piece of each weapon type; among equals any.</summary>
    public static void AutoEquip()
    {
        var changed = false;
        foreach (var weaponType in EquipmentModel.equipSlotData.Keys.ToArray())
        {
            var better = GetBetter(weaponType);
            if (better.Length == 0) continue;
            var best = Chance.Pick(Array.FindAll(better, stack => stack.rarityId == better.Max(other => other.rarityId)));
            QuestBridge.UpdateEquipWeaponQuestProgress(weaponType, best.rarityId);
            UpdateEquipment(best.equipmentId, weaponType, best.rarityId);
            changed = true;
        }
        if (!changed) ModuleBridge.ShowNotice(Texts.Get("equipment-no-better"));
        UpdateNotificationState();
    }

    public static void UpdateNotificationState()
    {
        if (EquipmentModel.equipSlotData.Count == 0) return;
        ModuleBridge.UpdateReceiver(S_EQUIPMENT_UPGRADE_AVAILABLE, EquipmentModel.equipSlotData.Keys.Any(CheckCanUpgradeSlot));
        // The press takes nothing rarer.
        ModuleBridge.UpdateReceiver(S_EQUIPMENT_MERGE_AVAILABLE, CheckCanQuickMerge());
        ModuleBridge.UpdateReceiver(S_EQUIPMENT_QUICK_MERGE_AVAILABLE, CheckCanQuickMerge());
        ModuleBridge.UpdateReceiver(S_EQUIPMENT_AUTO_EQUIP_AVAILABLE, CheckCanAutoEquip());
    }

    static EquipmentBridgeInfo[] GetBetter(int weaponType) =>
        Array.FindAll(GetInventory(), stack => stack.amount > 0 && stack.rarityId > GetCurrentRarity(weaponType) && GetEquipmentInfo(stack.equipmentId).weaponType == weaponType);
}

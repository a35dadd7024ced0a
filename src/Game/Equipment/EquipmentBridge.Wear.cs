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
            Wear(best.equipmentId, best.rarityId);
            changed = true;
        }
        if (!changed) MainController.ShowNotice(Texts.Get("equipment-no-better"));
        UpdateNotificationState();
    }

    /// <summary>Puts a piece on, which quests count.</summary>
    public static void Wear(int equipmentId, int rarityId)
    {
        var weaponType = GetEquipmentInfo(equipmentId).weaponType;
        QuestBridge.UpdateEquipWeaponQuestProgress(weaponType, rarityId);
        UpdateEquipment(equipmentId, weaponType, rarityId);
    }

    /// <summary>What somebody would read if this piece were worn. Nothing changes, and nobody hears of it.</summary>
    public static T Try<T>(int equipmentId, int rarityId, Func<T> read)
    {
        var (piece, slot) = (GetEquipmentInfo(equipmentId), GetSlotData(GetEquipmentInfo(equipmentId).weaponType));
        var provider = s_providers.Find(provider => provider.m_weaponType == piece.weaponType)!;
        provider.Refresh(new() { level = slot.level, equipmentId = equipmentId, rarityId = rarityId });
        try { return read(); }
        finally { provider.Refresh(slot); }
    }

    public static bool CheckCanUpgradeAnySlot() => EquipmentModel.equipSlotData.Keys.Any(CheckCanUpgradeSlot);

    public static void UpdateNotificationState()
    {
        if (EquipmentModel.equipSlotData.Count == 0) return;
        NotificationBridge.UpdateReceiver(S_EQUIPMENT_UPGRADE_AVAILABLE, CheckCanUpgradeAnySlot());
        NotificationBridge.UpdateReceiver(S_EQUIPMENT_MERGE_AVAILABLE, Array.Exists(GetInventory(), static stack => EquipmentCanMerge(stack.equipmentId, stack.rarityId)));
        NotificationBridge.UpdateReceiver(S_EQUIPMENT_QUICK_MERGE_AVAILABLE, CheckCanQuickMerge());
        NotificationBridge.UpdateReceiver(S_EQUIPMENT_AUTO_EQUIP_AVAILABLE, CheckCanAutoEquip());
    }

    static EquipmentBridgeInfo[] GetBetter(int weaponType) =>
        Array.FindAll(GetInventory(), stack => stack.amount > 0 && stack.rarityId > GetCurrentRarity(weaponType) && GetEquipmentInfo(stack.equipmentId).weaponType == weaponType);

    /// <summary>What a piece adds to the hero's own strength, and how much more that is than what is worn now.</summary>
    public static string TellAttack(int equipmentId, int rarityId)
    {
        var slot = GetSlotData(GetEquipmentInfo(equipmentId).weaponType);
        return Compare(GetAttack(equipmentId, rarityId), GetAttack(slot.equipmentId, slot.rarityId));
    }

    /// <summary>The same beside the piece itself in another rarity.</summary>
    public static string TellAttack(int equipmentId, int rarityId, int otherRarity) => Compare(GetAttack(equipmentId, rarityId), GetAttack(equipmentId, otherRarity));

    static string Compare(int attack, int other) => attack == other ? $"+{attack}" : $"+{attack} <color={(attack > other ? "uncommon" : "harm")}>({attack - other:+0;-0})</color>";

    static int GetAttack(int equipmentId, int rarityId)
    {
        var piece = GetEquipmentInfo(equipmentId);
        return (int)MathF.Ceiling(piece.GetAttackModifier(GetSlotData(piece.weaponType).level, rarityId).additiveValue);
    }
}

namespace Wickward.Game;

/// <summary>Weapons owned and worn. For a new player: the first piece of each weapon type, common, on a slot of level 1.</summary>
public static partial class EquipmentBridge
{
    const int WeaponTypes = 5;
    const float FirstPieceDamage = 20;
    static readonly float[] s_baseAttackSpeeds = [2, 1.25f, 1.33f, 1.67f, 0.87f];

    public static int GetCurrentEquipmentSubtype(int weaponTypeId) => weaponTypeId == 2 ? 2 : 0;
    public static int GetCurrentEquipmentId(int weaponTypeId) => 1000 + 10 * weaponTypeId + GetCurrentEquipmentSubtype(weaponTypeId);
    /// <summary>Strokes a second, before anything makes the hand quicker.</summary>
    public static float GetBaseAttackSpeed(int weaponTypeId) => s_baseAttackSpeeds[weaponTypeId];
    /// <summary>What the worn piece can do beyond its numbers, by key.</summary>
    public static Dictionary<string, (float mul, float add)> GetPropertyConfigs(int weaponTypeId) =>
        weaponTypeId == 0 ? new() { ["ArmorToWeaponDmg"] = (1, 0) } : [];
    public static int GetCurrentRarity(int weaponTypeId) => 0;
    public static void CleanAdsSlotRarity() { }
    /// <summary>Gives pieces, or takes them away.</summary>
    public static void UpdateEquipmentAmount(EquipmentBridgeInfo[] updateData) => Unbuilt.Note("the inventory");
    public static void UpdateEquipment(int equipmentId, int weaponTypeId, int rarityId) => Unbuilt.Note("the inventory");
    public static void UpdateNotificationState() { }

    public static void RegisterModifiers()
    {
        for (var type = 0; type < WeaponTypes; type++)
            ModuleBridge.AddModifierProvider(new EquipmentModifierProvider(type)
            {
                Modifiers = new() { outputStatModifiers = [new() { outputCharacterStatType = OutputCharacterStatType.WeaponDamage, additiveValue = FirstPieceDamage }] },
            }, true);
    }
}

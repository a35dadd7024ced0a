namespace Wickward.Game;

/// <summary>Weapons for everybody else: the one in hand, how each looks, and their part of a broken-off run.</summary>
public static partial class WeaponBridge
{
    public static void Init(WeaponConfigObject configObject)
    {
        WeaponModel.Init(configObject);
        WeaponSaveGameModel.LoadData();
        SceneNames.AddPopup(PopupType.WeaponSwitch, static () => 1, inRun: true);
        var pieces = EquipmentBridge.GetEquipmentPool().Where(piece => configObject.skeletonConfigObject.GetWeaponSkeletonInfo(piece.weaponType)?.Has(piece.weaponSubType) == true);
        StartGifts.Add("", [.. pieces.Select(piece => piece.id)], id => Wield(id));
        StartGifts.Add("rarity-", [.. Enumerable.Range(0, 11)], rarity => Wield(EquipmentBridge.GetCurrentEquipmentId(GetCurrentWeaponId()), rarity));
    }

    public static int GetCurrentWeaponId() => WeaponModel.m_currentWeaponId;
    public static void UpdateCurrentWeaponId(int weaponId) => WeaponController.UpdateCurrentWeaponId(weaponId);
    /// <summary>Takes a piece into the hand, whatever was worn of its kind.</summary>
    public static void Wield(int equipmentId, int rarity = -1)
    {
        var type = EquipmentBridge.GetEquipmentInfo(equipmentId).weaponType;
        EquipmentBridge.UpdateEquipment(equipmentId, type, rarity);
        UpdateCurrentWeaponId(type);
    }

    public static int[] GetWeaponPool() => WeaponModel.GetWeaponPool();

    /// <summary>The skin on the hero of the piece that he carries.</summary>
    public static string GetCurrentWeaponSkeletonName() => GetWornSkeletonName(GetCurrentWeaponId());
    /// <summary>The same for the piece that is worn of another kind.</summary>
    public static string GetWornSkeletonName(int weaponId) => GetWeaponSkeletonName(weaponId, EquipmentBridge.GetCurrentEquipmentSubtype(weaponId));
    public static string GetWeaponSkeletonName(int weaponId, int subTypeId) => WeaponModel.config.skeletonConfigObject.GetWeaponSkeletonInfo(weaponId)?.GetSubTypeSkinName(subTypeId) ?? "";
    public static SpriteFrame? GetWeaponBaseIcon(int weaponId) => WeaponModel.config.GetWeaponTypeBase(weaponId)?.uiIcon;
    public static WeaponUIInfo? GetWeaponUIInfo(int weaponId, int subTypeId) => WeaponModel.config.uiConfigObject.GetUIInfo(weaponId, subTypeId);

    /// <summary>What a stroke with this weapon is worth to the hero, without luck, and how many he makes in a second.</summary>
    public static (float Damage, float Speed) GetStroke(int weaponId, params ReadOnlySpan<StatSource> excludeSource)
    {
        var stats = WeaponModel.config.statsConfigObject.GetWeaponStatsInfo(weaponId, EquipmentBridge.GetCurrentEquipmentSubtype(weaponId)) ?? new();
        var damage = CharacterStatsBridge.GetOutputStatWith(weaponId, OutputCharacterStatType.WeaponDamage, BaseCharacterStatType.Strengh, excludeSource);
        return (stats.strokeShare * damage + stats.strokeHits * stats.basePower, CharacterStatsBridge.GetOutputStat(OutputCharacterStatType.AttackSpeed, EquipmentBridge.GetBaseAttackSpeed(weaponId), excludeSource));
    }

    public static void SaveAllWeaponSaveData() => WeaponSaveGameModel.Update(GetCurrentWeaponId(), WeaponBowController.RemainingHitToCritical);

    public static void ApplyWeaponSaveData()
    {
        UpdateCurrentWeaponId(WeaponSaveGameModel.m_lastSaveWeaponId);
        WeaponBowController.UpdateRemainingHitToCritical(WeaponSaveGameModel.m_lastSaveRemainingHitToCritical);
    }

    /// <summary>A new run begins.</summary>
    public static void CleanWeaponEquipmentData()
    {
        WeaponBowController.CleanRemainingHitToCritical();
        WeaponSaveGameModel.Update(WeaponSaveGameModel.m_lastSaveWeaponId, WeaponBowController.RemainingHitToCritical);
    }
}

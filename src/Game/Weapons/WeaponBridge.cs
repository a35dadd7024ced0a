namespace Wickward.Game;

/// <summary>Weapons for other features: the one in hand, how each looks, and what a saved run keeps of them.</summary>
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
    /// <summary>Puts a kind of weapon into the hero's hand: the piece of it that he wears.</summary>
    public static void UpdateCurrentWeaponId(int weaponId) => WeaponController.UpdateCurrentWeaponId(weaponId);
    /// <summary>Takes a piece into the hand, whatever was worn of its kind.</summary>
    public static void Wield(int equipmentId, int rarity = -1)
    {
        var type = EquipmentBridge.GetEquipmentInfo(equipmentId).weaponType;
        EquipmentBridge.UpdateEquipment(equipmentId, type, rarity);
        UpdateCurrentWeaponId(type);
    }

    /// <summary>Ids of all kinds of weapon.</summary>
    public static int[] GetWeaponPool() => WeaponModel.GetWeaponPool();

    /// <summary>Skin that shows the weapon in hand on the hero.</summary>
    public static string GetCurrentWeaponSkeletonName() => GetWornSkeletonName(GetCurrentWeaponId());
    /// <summary>Skin that shows the piece worn of any kind.</summary>
    public static string GetWornSkeletonName(int weaponId) => GetWeaponSkeletonName(weaponId, EquipmentBridge.GetCurrentEquipmentSubtype(weaponId));
    /// <summary>Skin that shows this piece on the hero.</summary>
    public static string GetWeaponSkeletonName(int weaponId, int subTypeId) => WeaponModel.config.skeletonConfigObject.GetWeaponSkeletonInfo(weaponId)?.GetSubTypeSkinName(subTypeId) ?? "";
    public static SpriteFrame? GetWeaponBaseIcon(int weaponId) => WeaponModel.config.GetWeaponTypeBase(weaponId)?.uiIcon;
    public static WeaponUIInfo? GetWeaponUIInfo(int weaponId, int subTypeId) => WeaponModel.config.uiConfigObject.GetUIInfo(weaponId, subTypeId);

    /// <summary>Damage of a stroke with this weapon, without luck, and strokes in a second.</summary>
    public static (float Damage, float Speed) GetStroke(int weaponId, params ReadOnlySpan<StatSource> excludeSource)
    {
        var stats = WeaponModel.config.statsConfigObject.GetWeaponStatsInfo(weaponId, EquipmentBridge.GetCurrentEquipmentSubtype(weaponId)) ?? new();
        var damage = CharacterStatsBridge.GetOutputStatWith(weaponId, OutputCharacterStatType.WeaponDamage, BaseCharacterStatType.Strengh, excludeSource);
        return (stats.strokeShare * damage + stats.strokeHits * stats.basePower, CharacterStatsBridge.GetOutputStat(OutputCharacterStatType.AttackSpeed, EquipmentBridge.GetBaseAttackSpeed(weaponId), excludeSource));
    }

    /// <summary>Saves the weapon in hand with the run.</summary>
    public static void SaveAllWeaponSaveData() => WeaponSaveGameModel.Update(GetCurrentWeaponId(), WeaponBowController.RemainingHitToCritical);

    /// <summary>Gives the saved weapon back when a run goes on.</summary>
    public static void ApplyWeaponSaveData()
    {
        UpdateCurrentWeaponId(WeaponSaveGameModel.m_lastSaveWeaponId);
        WeaponBowController.UpdateRemainingHitToCritical(WeaponSaveGameModel.m_lastSaveRemainingHitToCritical);
    }

    /// <summary>Forgets the arrows counted in the last run, for a new one.</summary>
    public static void CleanWeaponEquipmentData()
    {
        WeaponBowController.CleanRemainingHitToCritical();
        WeaponSaveGameModel.Update(WeaponSaveGameModel.m_lastSaveWeaponId, WeaponBowController.RemainingHitToCritical);
    }
}

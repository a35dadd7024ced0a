namespace Wickward.Game;

/// <summary>A scythe to whose cuts the hero's armour adds; better pieces give armour, and at last a guard, for every kill.</summary>
public sealed class WeaponSwordArmorScalingView : WeaponScytheView
{
    int m_mythicRarityGenericModifierId = 6;

    protected override float CalculateWeaponDamage(float damageModifier)
    {
        // Commanders can take armour below 0, and then a blow would heal.
        var armor = Math.Max(MathF.Ceiling(CharacterStatsBridge.GetBaseStat(BaseCharacterStatType.Armor)), 0);
        return m_weaponBasePower + (m_physicalDamage + armor * Share("ArmorToWeaponDmg") + Plain("ArmorToWeaponDmg")) * damageModifier;
    }

    protected override void OnMonsterDead(SceneObject monster, DamageDealerInfo killingHit)
    {
        // One guard for a kill, however much the piece promises.
        if (Plain("BlockPerKill") > 0) StatusEffectBridge.ActivePlayerStatusEffect(StatusEffectBridge.STATUS_EFFECT_PLAYER_BLOCK_ID, -1, 1);
        if (Plain("ArmorPerKill") <= 0) return;
        Grow(m_mythicRarityGenericModifierId);
        GameController.UpdateArmor();
    }
}

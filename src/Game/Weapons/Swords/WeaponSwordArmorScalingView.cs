namespace Wickward.Game;

/// <summary>The hero's armour adds to every cut; better pieces give armour, and at last a guard, for every kill.</summary>
public sealed class WeaponSwordArmorScalingView : WeaponScytheView
{
    int m_mythicRarityGenericModifierId = 6;

    protected override float CalculateWeaponDamage(float damageModifier)
    {
        // Commanders tear off more than there is: a blow never heals.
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

namespace Wickward.Game;

/// <summary>The hero's armour adds to every cut; better pieces give armour, and at last a guard, for every kill.</summary>
public sealed class WeaponSwordArmorScalingView : WeaponScytheView
{
    int m_mythicRarityGenericModifierId = 6;
    [Live] (float mul, float add) m_armorScalingStat;
    [Live] int m_blockStackPerKill, m_armorPerKill;

    public override void Init(RLPlayerStats playerStats, WeaponStatsInfo weaponStatsInfo)
    {
        base.Init(playerStats, weaponStatsInfo);
        m_armorScalingStat = propertyConfigs.GetValueOrDefault("ArmorToWeaponDmg");
        m_blockStackPerKill = (int)MathF.Ceiling(propertyConfigs.GetValueOrDefault("BlockPerKill").add);
        m_armorPerKill = (int)MathF.Ceiling(propertyConfigs.GetValueOrDefault("ArmorPerKill").add);
    }

    // Only while it is in hand.
    protected override void OnEnable() => GameController.monsterDeadEvent += OnMonsterDead;
    protected override void OnDisable() => GameController.monsterDeadEvent -= OnMonsterDead;

    protected override float CalculateWeaponDamage(float damageModifier)
    {
        var armor = MathF.Ceiling(ModuleBridge.GetBaseStat(BaseCharacterStatType.Armor));
        return m_weaponBasePower + (m_physicalDamage + armor * m_armorScalingStat.mul + m_armorScalingStat.add) * damageModifier;
    }

    void OnMonsterDead(SceneObject monster, DamageDealerInfo killingHit)
    {
        if (m_blockStackPerKill >= 1) ModuleBridge.ActivePlayerStatusEffect(StatusEffectBridge.STATUS_EFFECT_PLAYER_BLOCK_ID, -1, 1);
        if (m_armorPerKill < 1 || CharacterStatsBridge.GetGenericModifier(m_mythicRarityGenericModifierId) is not { } armour) return;
        ModuleBridge.AddGenericModifierProvider(armour.genericModifier, armour.id, true);
        GameController.UpdateArmor();
    }
}

namespace Wickward.Game;

/// <summary>The hero's armour adds to every cut; better pieces add armour for every kill.</summary>
public sealed class WeaponSwordArmorScalingView : WeaponScytheView
{
    int m_mythicRarityGenericModifierId = 6;
    (float mul, float add) m_armorScalingStat;
    int m_blockStackPerKill, m_armorPerKill;

    public override void Init(RLPlayerStats playerStats, WeaponStatsInfo weaponStatsInfo, Skeleton body, Skeleton? weapon)
    {
        base.Init(playerStats, weaponStatsInfo, body, weapon);
        m_armorScalingStat = propertyConfigs.GetValueOrDefault("ArmorToWeaponDmg");
        m_blockStackPerKill = (int)MathF.Ceiling(propertyConfigs.GetValueOrDefault("BlockPerKill").add);
        m_armorPerKill = (int)MathF.Ceiling(propertyConfigs.GetValueOrDefault("ArmorPerKill").add);
        GameController.monsterDeadEvent -= OnMonsterDead;
        GameController.monsterDeadEvent += OnMonsterDead;
    }

    protected override void OnDestroy() => GameController.monsterDeadEvent -= OnMonsterDead;

    protected override float CalculateWeaponDamage(float physicalDamage, float damageModifier)
    {
        var armor = MathF.Ceiling(ModuleBridge.GetBaseStat(BaseCharacterStatType.Armor));
        return m_weaponStatsInfo.basePower + (physicalDamage + armor * m_armorScalingStat.mul + m_armorScalingStat.add) * damageModifier;
    }

    void OnMonsterDead(SceneObject monster, DamageDealerInfo killingHit)
    {
        if (m_blockStackPerKill >= 1) ModuleBridge.ActivePlayerStatusEffect(3, -1, 1);
        if (m_armorPerKill >= 1 && CharacterStatsBridge.GetGenericModifier(m_mythicRarityGenericModifierId) is { } armour)
        {
            ModuleBridge.AddGenericModifierProvider(armour.genericModifier, armour.id, true);
            GameController.UpdateArmor();
        }
    }
}

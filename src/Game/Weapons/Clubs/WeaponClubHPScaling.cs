namespace Wickward.Game;

/// <summary>A club to whose blows the hero's health adds; good pieces make that health grow.</summary>
public sealed class WeaponClubHPScaling : WeaponLabrysView
{
    int m_maxHpPerKillModifierId = 3, m_maxHpPerRoomModifierId = 4;

    protected override float CalculateWeaponDamage(float damageModifier) =>
        m_weaponBasePower + (m_physicalDamage + GameModel.m_maxHP * Share("BonusWeaponDmgOnMaxHp")) * damageModifier;

    protected override void OnMonsterDead(SceneObject monster, DamageDealerInfo killingHit)
    {
        if (Has("MaxHpPerKill")) Grow(m_maxHpPerKillModifierId);
    }

    protected override void OnRoomFinished()
    {
        if (Has("MaxHpPerRoom")) Grow(m_maxHpPerRoomModifierId);
    }
}

namespace Wickward.Game;

/// <summary>A staff that strikes harder the more mana its bearer can hold; good pieces make him hold more.</summary>
public sealed class WeaponStaffManaScalingView : WeaponWandView
{
    int m_maxMpPerKillModifierId = 1, m_maxMpPerRoomModifierId = 2;

    protected override float CalculateWeaponDamage(float damageModifier) =>
        m_weaponBasePower + (m_physicalDamage + GameModel.m_maxMana * Share("BonusWeaponDmgOnMaxMp")) * damageModifier;

    protected override void OnMonsterDead(SceneObject monster, DamageDealerInfo killingHit)
    {
        if (Has("MaxMpPerKill")) Grow(m_maxMpPerKillModifierId);
    }

    protected override void OnRoomFinished()
    {
        if (Has("MaxMpPerRoom")) Grow(m_maxMpPerRoomModifierId);
    }
}

namespace Wickward.Game;

/// <summary>A club that strikes harder and luckier the less health is left; good pieces heal with every kill.</summary>
public sealed class WeaponClubBerserkerView : WeaponLabrysView
{
    /// <summary>Missing health in percent.</summary>
    static float Missing => Math.Clamp(1 - GameModel.m_hp / GameModel.m_maxHP, 0, 1) * 100;

    protected override float CritChance => base.CritChance + Missing * Plain("BonusCritChanceOnMissingHp");

    protected override float CalculateWeaponDamage(float damageModifier) =>
        m_weaponBasePower + m_physicalDamage * (1 + Missing * Share("BonusWeaponDmgOnMissingHp")) * damageModifier;

    protected override void OnMonsterDead(SceneObject monster, DamageDealerInfo killingHit)
    {
        if (Has("HealMaxHpPerKill")) GameController.UpdateHP(GameModel.m_maxHP * Share("HealMaxHpPerKill"));
    }
}

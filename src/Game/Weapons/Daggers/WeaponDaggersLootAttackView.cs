namespace Wickward.Game;

/// <summary>Kills drop things, give luck, and the gold at home sharpens the blades: some of it, or who saves for long would need no other weapon.</summary>
public sealed class WeaponDaggersLootAttackView : WeaponDualBladesView
{
    const int Gold = 0, MostGold = 50_000;

    int m_critChanceGenericModifier = 7;

    protected override float CalculateWeaponDamage(float damageModifier) =>
        m_weaponBasePower + (m_physicalDamage + Math.Min(ResourceBridge.GetResource(Gold), MostGold) * Share("BonusWeaponDmgOnSouls")) * damageModifier;

    protected override void OnMonsterDead(SceneObject monster, DamageDealerInfo killingHit)
    {
        if (Has("CritChancePerKill")) Grow(m_critChanceGenericModifier);
        if (Chance.Roll(Plain("ChanceToDropItems"))) LootBridge.LootDaggerDrop(monster.Position);
    }
}

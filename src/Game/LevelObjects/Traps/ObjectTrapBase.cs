namespace Wickward.Game;

/// <summary>A trap: its damage grows with the enemies of the run and is told once to all parts of it that hurt.</summary>
public abstract class ObjectTrapBase : Component
{
    protected int m_baseDamage = 10;
    protected STObjectDealDamage[] m_damageDealers = [];
    protected AttackObjectComponent[] m_enemyDamageDealers = [];

    protected override void Awake()
    {
        var damage = ModuleBridge.GetTrapDamage(m_baseDamage);
        foreach (var dealer in m_damageDealers) dealer.UpdateDamage(damage, Object);
        foreach (var dealer in m_enemyDamageDealers) dealer.UpdateDamage(damage, Object);
    }

    public virtual void ToggleDamageDealers(bool active)
    {
        foreach (var dealer in m_damageDealers) dealer.Object.SetActive(active);
        foreach (var dealer in m_enemyDamageDealers) dealer.Object.SetActive(active);
    }
}

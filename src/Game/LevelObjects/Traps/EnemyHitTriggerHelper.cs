namespace Wickward.Game;

/// <summary>Passes on what traps, monsters and their shots strike; the hero's own blows never go through here.</summary>
public sealed class EnemyHitTriggerHelper : Component
{
    List<TriggerHandler> m_onHitHandler = [];
    bool m_damagedFromMonster = true;
    string[] m_excludeObjectTags = [];

    public void OnHit(DamageDealerInfo damageInfo)
    {
        if (damageInfo.isNull) return;
        var attacker = damageInfo.attacker!;
        var fromTrap = attacker.Get<AttackObjectComponent>() != null && Array.IndexOf(m_excludeObjectTags, attacker.Tag) < 0;
        var fromMonster = m_damagedFromMonster && (attacker.Tag == GameTag.ENEMY_PROJECTILE || attacker.Layer == GameLayer.Monster);
        if (!fromTrap && !fromMonster) return;
        foreach (var handler in m_onHitHandler) handler.Call(damageInfo);
    }
}

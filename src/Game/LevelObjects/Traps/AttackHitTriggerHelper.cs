namespace Wickward.Game;

/// <summary>Passes on what the hero strikes: for things that react to a blow without having health.</summary>
public sealed class AttackHitTriggerHelper : Component
{
    List<TriggerHandler> m_onHitHandler = [];

    public void OnHit(DamageDealerInfo damageInfo)
    {
        if (damageInfo.isNull || damageInfo.attacker!.Tag != GameTag.PLAYER) return;
        foreach (var handler in m_onHitHandler) handler.Call(damageInfo);
    }
}

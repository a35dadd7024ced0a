namespace Wickward.Game;

/// <summary>The part of a trap that strikes other things: relays of level objects, and monsters where it may.</summary>
public sealed class AttackObjectComponent : DamageByTouch
{
    bool m_canAttackMonster;

    protected override void Touch(SceneObject other)
    {
        Hit.lastPos = other.Position;
        // Relays ask what has struck them, monsters who.
        if (other.Get<EnemyHitTriggerHelper>() is { } relay) relay.OnHit(new(Hit) { attacker = Object });
        if (m_canAttackMonster && other.Layer is GameLayer.Monster or GameLayer.MonsterHit && other.GetInParents<RoomMonster>() is { } monster)
            monster.OnHit(new(Hit));
    }
}

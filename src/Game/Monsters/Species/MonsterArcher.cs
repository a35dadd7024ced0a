namespace Wickward.Game;

/// <summary>Asks to come close: it keeps away, draws, and shoots, and when the hero is too near, it turns its back on him and runs.</summary>
public sealed class MonsterArcher : MonsterWalker
{
    protected override void TryAttack()
    {
        if (m_playerInMeleeRange && SeesHero) DrawAttack(Object.Parent!);
    }

    protected override void FixedUpdate()
    {
        base.FixedUpdate();
        if (startBehaviour && !isDead) ShowBack(bodyState != State.Attacking && !m_isKnockedBack && Speed * m_direction < -Standing);
    }
}

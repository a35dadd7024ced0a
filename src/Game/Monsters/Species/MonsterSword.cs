namespace Wickward.Game;

/// <summary>The plain walker: strikes with any of its attacks that is ready.</summary>
public sealed class MonsterSword : MonsterWalker
{
    protected override void TryAttack()
    {
        if (m_playerInMeleeRange) DrawAttack(Object);
    }
}

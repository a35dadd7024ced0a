namespace Wickward.Game;

/// <summary>The plain walker: it asks for the first blow and a step back from its own. Strikes with any of its attacks that is ready.</summary>
public sealed class MonsterSword : MonsterWalker
{
    protected override void TryAttack()
    {
        if (m_playerInMeleeRange) DrawAttack(Object);
    }
}

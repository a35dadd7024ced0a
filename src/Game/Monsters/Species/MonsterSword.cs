namespace Wickward.Game;

/// <summary>The plain walker, to strike first and then step back from. It uses any of its attacks that is ready.</summary>
public sealed class MonsterSword : MonsterWalker
{
    protected override void TryAttack()
    {
        if (m_playerInMeleeRange) DrawAttack(Object);
    }
}

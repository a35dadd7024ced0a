namespace Wickward.Game;

/// <summary>A walker with one heavy blow.</summary>
public class MonsterSoldier : MonsterWalker
{
    protected IAttackModule Melee => m_attacks[0];

    protected override void TryAttack()
    {
        if (m_playerInMeleeRange && !Melee.InCooldown) Begin(Melee, Object);
    }
}

namespace Wickward.Game;

/// <summary>A walker with one heavy blow.</summary>
public class MonsterSoldier : MonsterSword
{
    protected IAttackModule Melee => m_attacks[0];

    protected override void TryAttack()
    {
        if (m_playerInMeleeRange && !Melee.InCooldown) Begin(Melee, null, Object);
    }
}

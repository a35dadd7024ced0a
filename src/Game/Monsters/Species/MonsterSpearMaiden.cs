namespace Wickward.Game;

/// <summary>A walker who lowers her spear and charges.</summary>
public class MonsterSpearMaiden : MonsterWalker
{
    protected IAttackModule Dash => m_attacks[0];

    protected override void TryAttack()
    {
        if (m_playerInMeleeRange && !Dash.InCooldown) Begin(Dash, Object);
    }
}

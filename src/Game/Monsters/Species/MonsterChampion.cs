namespace Wickward.Game;

/// <summary>A soldier who also throws at whoever stays out of reach.</summary>
public class MonsterChampion : MonsterSoldier
{
    protected override void TryAttack()
    {
        if (m_playerInMeleeRange && !Melee.InCooldown) Begin(Melee, Object);
        else if (!m_attacks[1].InCooldown && SeesHero) Begin(m_attacks[1], Object.Parent!);
    }
}

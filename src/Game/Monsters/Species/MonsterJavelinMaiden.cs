namespace Wickward.Game;

/// <summary>A charging maiden who also throws at whoever stays out of reach.</summary>
public sealed class MonsterJavelinMaiden : MonsterSpearMaiden
{
    protected override void TryAttack()
    {
        if (m_playerInMeleeRange && !Dash.InCooldown) Begin(Dash, Object);
        else if (!m_attacks[1].InCooldown && SeesHero) Begin(m_attacks[1], Object.Parent!);
    }
}

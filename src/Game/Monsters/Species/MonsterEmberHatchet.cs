namespace Wickward.Game;

/// <summary>Asks to look up: it hovers out of reach and comes down only to chop.</summary>
public sealed class MonsterEmberHatchet : MonsterFlyer
{
    protected override void TryAttack()
    {
        if (!m_attacks[0].InCooldown) Begin(m_attacks[0], Object);
    }
}

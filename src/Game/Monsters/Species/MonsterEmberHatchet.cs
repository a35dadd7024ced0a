namespace Wickward.Game;

/// <summary>A flying hatchet that hovers out of reach and comes down only to chop.</summary>
public sealed class MonsterEmberHatchet : MonsterFlyer
{
    protected override void TryAttack()
    {
        if (!m_attacks[0].InCooldown) Begin(m_attacks[0], Object);
    }
}

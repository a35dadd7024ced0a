namespace Wickward.Game;

/// <summary>Hovers about the hero and chops whenever it can.</summary>
public sealed class MonsterEmberHatchet : MonsterFlyer
{
    protected override void TryAttack()
    {
        if (!m_attacks[0].InCooldown) Begin(m_attacks[0], Object);
    }
}

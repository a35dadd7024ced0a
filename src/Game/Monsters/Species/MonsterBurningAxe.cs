namespace Wickward.Game;

/// <summary>Strikes to its own beat, with one of two attacks; in the first it keeps turning to the hero.</summary>
public sealed class MonsterBurningAxe : MonsterFlyer
{
    float m_attackCooldown = 2.2f;
    [Live] float m_attackTimer = float.PositiveInfinity;

    protected override void TryAttack()
    {
        m_attackTimer += Time.Step * (1 + m_attackRateBonus);
        if (m_attackTimer < m_attackCooldown) return;
        m_attackTimer = 0;
        var drawn = Chance.Range(0, 2);
        m_canFlip = drawn == 0;
        Begin(m_attacks[drawn], Object);
    }
}

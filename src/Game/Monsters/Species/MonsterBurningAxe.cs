namespace Wickward.Game;

/// <summary>Strikes to its own beat, with one of two attacks; in the first it keeps turning to the hero.</summary>
public sealed class MonsterBurningAxe : MonsterFlyer
{
    float m_attackCooldown = 2.2f;

    protected override void TryAttack()
    {
        if (!IsDue(m_attackCooldown)) return;
        var drawn = Chance.Range(0, 2);
        m_canFlip = drawn == 0;
        Begin(m_attacks[drawn], Object);
    }
}

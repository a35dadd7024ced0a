using System.Collections;

namespace Wickward.Game;

/// <summary>
/// The Blind Lighthouse asks to use the ground: it looks along straight lines, and behind a stone or up on a balcony it does not find
/// anybody. After each look it is spent. Later it lifts its eye from the floor to the sky; whoever stays at its feet is blown away.
/// </summary>
public sealed class BossCrystalGuardian : BossBehavior
{
    /// <summary>Places of its attacks in the template.</summary>
    const int Peek = 0, Low = 1, High = 2, Sweep = 3, Blow = 4;

    float m_feet = 3.6f, m_balcony = 6;
    float[] m_pauses = [0.9f, 0.7f, 0.5f];
    [Live] int m_last = -1;

    protected override IEnumerator IFight()
    {
        while (true)
        {
            yield return IPause(m_pauses[m_phase]);
            if (IsPhaseDue) yield return IChangePhase();
            UpdateDirection();
            yield return IAttack(m_attacks[m_last = Choose()]);
        }
    }

    /// <summary>Chooses the next attack, but blows nobody away twice in a row: that would be no fight but a wall.</summary>
    int Choose()
    {
        var to = HeroPlace - Object.Position;
        if (MathF.Abs(to.X) < m_feet && to.Y < 3 && m_last != Blow && Chance.Roll(0.6f)) return Blow;
        if (m_phase > 0 && m_last != Sweep && Chance.Roll(0.35f)) return Sweep;
        // The level look only for those who stand on its level.
        return to.Y > m_balcony ? Chance.Roll(0.5f) ? High : Peek : Chance.Range(0, 3) switch { 0 => Low, 1 => High, _ => Peek };
    }
}

using System.Collections;

namespace Wickward.Game;

/// <summary>Rubble against fighting from one spot: it comes loose over a hero who stays there, again and again until he goes.</summary>
public abstract partial class BossBehavior
{
    /// <summary>Units to either side that are still the same spot.</summary>
    const float Spot = 2;
    const float RubbleHeight = 9, RubbleSpeed = 16, RubbleDamage = 0.5f, RubbleWidth = 0.38f;

    /// <summary>Piece that comes loose over the hero: it hangs there first, and a line shows where it will fall. Null = other things drive him away.</summary>
    Template? m_rubble;
    /// <summary>First phase in which anything comes loose.</summary>
    int m_rubblePhase;
    /// <summary>Seconds on one spot until the first piece, and from one to the next.</summary>
    Vector2 m_rubbleSeconds = new(6.5f, 2.5f);

    IEnumerator IWatchSpot(Template rubble)
    {
        var (spot, left) = (HeroPlace.X, m_rubbleSeconds.X);
        while (true)
        {
            yield return Wait.NextStep;
            if (MathF.Abs(HeroPlace.X - spot) > Spot || m_phase < m_rubblePhase || !HeroLives) (spot, left) = (HeroPlace.X, m_rubbleSeconds.X);
            else if (startBehaviour && (left -= Time.Step) <= 0)
            {
                LetFall(rubble);
                left = m_rubbleSeconds.Y;
            }
        }
    }

    void LetFall(Template rubble)
    {
        var head = HeroPlace + new Vector2(0, 2);
        var ceiling = Physics.CircleCast(head, RubbleWidth, Vector2.UnitY, RubbleHeight, GameLayer.Opaque);
        var height = ceiling.Hit ? ceiling.Distance : RubbleHeight;
        var piece = Shoot(rubble, head + new Vector2(0, height), -Vector2.UnitY, RubbleSpeed);
        piece.Object.Need<STObjectDealDamage>().UpdateDamage((int)(RubbleDamage * m_damage), Object);
    }
}

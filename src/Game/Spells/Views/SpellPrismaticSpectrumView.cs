using System.Collections;

namespace Wickward.Game;

/// <summary>
/// A spell of panes that come together over the hero and go with him; then light falls through them and strikes the ground before him. However
/// strong his magic is, the light stays the same.
/// </summary>
public sealed class SpellPrismaticSpectrumView : SpellStrikeView
{
    float m_delayActivePhase2 = 0.2f;
    Template m_phase1Object = null!;

    protected override IEnumerator IStrike()
    {
        // On the hero, so that the panes turn with him.
        Scene.Instantiate(m_phase1Object, player.Object);
        yield return Wait.Seconds(m_delayActivePhase2);
        Object.Position = player.Object.Position;
        // On the side to which he called it.
        Send(m_effectObject, m_place.Position).LocalScale = Object.LocalScale;
        yield return Wait.Seconds(m_delayActiveDamage);
        Strike(0);
    }
}

using System.Collections;

namespace Wickward.Game;

/// <summary>
/// One of the Twin Buoys. They ask whom to strike first: as long as both live, one rams while the other spits; the one who is left opens
/// his second eye, bounces off every wall and rings in waves.
/// </summary>
public sealed class BossOblobbles : BossBehavior
{
    const int Ram = 0, Spit = 1, PhaseStep = 2;
    const string Twin = "starboard";

    float m_stunTime = 1.5f, m_headStart = 2.2f;

    Vector2 ToHero => Aim.Unit(HeroPlace + Vector2.UnitY - Object.Position);

    protected override IEnumerator IFight()
    {
        // Never both at once.
        if (!IsLeader) yield return IRest(m_headStart);
        while (true)
        {
            if (m_phase == 0 && IsAlone) yield return IChangePhase();
            UpdateDirection();
            yield return IAttack(m_attacks[m_phase * PhaseStep + Ram], ToHero);
            yield return IRest(m_stunTime * 0.6f);
            UpdateDirection();
            yield return IAttack(m_attacks[m_phase * PhaseStep + Spit], ToHero);
            yield return IStun(m_stunTime);
        }
    }

    bool IsAlone
    {
        get
        {
            var all = Scratch<BossOblobbles>.Take();
            Scene.All(all);
            var alone = !all.Exists(other => other != this && !other.isDead);
            Scratch<BossOblobbles>.Give(all);
            return alone;
        }
    }

    protected override void WearPhase()
    {
        if (skeleton!.Skin == Twin) skeleton.SetSkin(Twin, "phase-2", $"phase-2-{Twin}");
        else skeleton.SetSkin("phase-2");
    }
}

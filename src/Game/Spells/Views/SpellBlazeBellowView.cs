namespace Wickward.Game;

/// <summary>A little stove door opens before the hero's hand: its fire reaches as far as it is seen.</summary>
public sealed class SpellBlazeBellowView : SpellChannelView
{
    Skeleton m_door = null!;
    ParticleRenderer m_particleSystem = null!;
    /// <summary>Begins so far behind the fire, at the hero's hand; its length follows the fire.</summary>
    float m_behind = 1;
    AttackHitbox m_attackArea = new();

    protected override void Fire()
    {
        base.Fire();
        m_door.Play("open");
        m_door.Queue("burn", loop: true);
    }

    protected override int Burn(float damageModifier, bool isCritical)
    {
        var reach = Reach();
        if (reach < 0.1f) return 0;
        (m_attackArea.size.X, m_attackArea.offset.X) = (reach + m_behind, (reach - m_behind) / 2);
        return OnAttack(m_particleSystem.Object, m_attackArea, damageModifier, isCritical);
    }

    float Reach()
    {
        var (from, reach) = (m_particleSystem.Object.Position, 0f);
        foreach (ref readonly var flame in m_particleSystem.Living) reach = MathF.Max(reach, (flame.Position.X - from.X) * direction);
        return reach;
    }

    protected override void GoOut()
    {
        m_particleSystem.Object.SetParent(player.parent, keepWorld: true);
        m_particleSystem.DestroyAtEnd = true;
        m_particleSystem.Stop();
        m_door.Object.SetParent(player.Object, keepWorld: true);
        m_door.Play("close").Completed += _ => Scene.Destroy(m_door.Object);
    }
}

namespace Wickward.Game;

/// <summary>A spell that opens a little stove door before the hero's hand: its fire reaches as far as it is seen.</summary>
public sealed class SpellBlazeBellowView : SpellChannelView
{
    const float Longest = 8;

    Skeleton m_door = null!;
    ParticleRenderer m_particleSystem = null!;
    /// <summary>How far behind the fire the area begins, at the hero's hand; its length follows the fire.</summary>
    float m_behind = 1;
    AttackHitbox m_attackArea = new();
    /// <summary>Distance to the next wall, as far as the fire could come.</summary>
    [Live] float m_wall;

    protected override void Fire()
    {
        base.Fire();
        m_door.Play("open");
        m_door.Queue("burn", loop: true);
    }

    protected override void FixedUpdate()
    {
        EndAtWall();
        base.FixedUpdate();
    }

    /// <summary>Puts out the flames beyond the next wall, measured from the hero: the door itself may stand in the wall.</summary>
    void EndAtWall()
    {
        var chest = new Vector2(player.Object.Position.X, m_particleSystem.Object.Position.Y);
        var wall = Physics.Ray(chest, new(direction, 0), Longest, GameLayer.Opaque);
        m_wall = wall.Hit ? (wall.Point.X - m_particleSystem.Object.Position.X) * direction : Longest;
        foreach (ref var flame in m_particleSystem.Living)
            if (Way(flame) > m_wall) flame.Age = flame.Life;
    }

    float Way(in Particle flame) => (flame.Position.X - m_particleSystem.Object.Position.X) * direction;

    protected override int Burn(float damageModifier, bool isCritical)
    {
        var reach = 0f;
        foreach (ref readonly var flame in m_particleSystem.Living) reach = MathF.Max(reach, Way(flame));
        reach = MathF.Min(reach, m_wall);
        if (m_particleSystem.Living.Length == 0 || reach + m_behind < 0.1f) return 0;
        (m_attackArea.size.X, m_attackArea.offset.X) = (reach + m_behind, (reach - m_behind) / 2);
        return OnAttack(m_particleSystem.Object, m_attackArea, damageModifier, isCritical);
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

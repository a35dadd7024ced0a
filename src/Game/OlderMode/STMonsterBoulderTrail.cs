namespace Wickward.Game;

/// <summary>Dust of a boulder where it touches the ground.</summary>
public sealed class STMonsterBoulderTrail : Component
{
    float m_offsetY = -0.5f;
    ParticleRenderer m_particle = null!;

    [Live] STEnemyPhysicBoulder? m_boulder;

    public void Init(STEnemyPhysicBoulder boulder) => m_boulder = boulder;

    protected override void Update()
    {
        if (m_boulder == null) return;
        Object.Position = m_boulder.bottomPos + new Vector2(0, m_offsetY);
        if (m_boulder.isGrounded == m_particle.Emitting) return;
        if (m_boulder.isGrounded) m_particle.Play();
        else m_particle.Stop();
    }
}

namespace Wickward.Game;

/// <summary>Draws the particles of its object to a target, such as the hero. Each arrives as its life ends, wherever the target has gone meanwhile.</summary>
public sealed class ParticleAttractor : Component
{
    /// <summary>Least seconds for the way, so that no particle jumps there in a single frame.</summary>
    const float Shortest = 0.1f;

    /// <summary>Share of its life in which a particle still flies freely.</summary>
    float m_attractorActiveStartTimePercentage;
    Vector2 m_targetOffset;
    SceneObject? m_attractorTransform;
    [Live] ParticleRenderer m_particleSystem = null!;

    public SceneObject? Target { set => m_attractorTransform = value; }

    protected override void Awake() => m_particleSystem = Object.Need<ParticleRenderer>();

    protected override void FixedUpdate()
    {
        if (!m_attractorTransform.IsAlive()) return;
        var place = m_attractorTransform.Position + m_targetOffset;
        foreach (ref var particle in m_particleSystem.Living)
            if (particle.Age > particle.Life * m_attractorActiveStartTimePercentage) particle.Velocity = (place - particle.Position) / MathF.Max(particle.Life - particle.Age, Shortest);
    }
}

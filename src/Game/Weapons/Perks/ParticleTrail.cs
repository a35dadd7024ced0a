namespace Wickward.Game;

/// <summary>Particles along a line that grows: equally dense, however long it gets.</summary>
public sealed class ParticleTrail : Component
{
    ParticleRenderer[] trailParticles = [];
    /// <summary>Particles a second for each unit to either side of the middle.</summary>
    float emissionRate = 30;
    [Live] Vector2 m_startPos;

    public void Init(Vector2 startPos, Vector2 endPos, float duration)
    {
        foreach (var particles in trailParticles) particles.Duration = duration;
        m_startPos = startPos;
        UpdateEnd(endPos);
    }

    public void UpdateEnd(Vector2 endPos)
    {
        Object.Position = (m_startPos + endPos) / 2;
        var half = Vector2.Distance(m_startPos, endPos) / 2;
        foreach (var particles in trailParticles) (particles.Rate, particles.Area) = (half * emissionRate, new(half, 0));
    }
}

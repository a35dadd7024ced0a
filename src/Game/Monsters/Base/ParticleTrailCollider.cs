namespace Wickward.Game;

/// <summary>Makes what an effect leaves behind touchable: a line through its living particles, from the oldest to the newest.</summary>
public sealed class ParticleTrailCollider : Component
{
    // PERF: a new line is a new set of shapes. Ten a second, with corners so far apart, cannot be told from more.
    const float Interval = 0.1f, Spacing = 0.5f;

    /// <summary>Points on a nearly straight way are left out: 1 = none, lower = more.</summary>
    float m_tolerance = 0.995f;
    ParticleRenderer m_particleSystem = null!;
    EdgeCollider m_collider = null!;
    /// <summary>Share of their life that particles must have left to count.</summary>
    float m_minLifetimePercentage = 0.2f;
    [Live] readonly List<(float Left, Vector2 Place)> m_living = [];
    [Live] readonly List<Vector2> m_points = [];
    [Live] float m_wait;

    protected override void FixedUpdate()
    {
        if ((m_wait -= Time.Step) > 0) return;
        m_wait = Interval;
        m_living.Clear();
        foreach (ref var particle in m_particleSystem.Living)
            if (particle.Life - particle.Age >= particle.Life * m_minLifetimePercentage) m_living.Add((particle.Life - particle.Age, particle.Position));
        m_living.Sort(static (a, b) => a.Left.CompareTo(b.Left));
        Simplify();
        m_collider.Enabled = m_points.Count > 1;
        if (m_collider.Enabled) m_collider.Points = [.. m_points];
    }

    void Simplify()
    {
        m_points.Clear();
        for (var i = 0; i < m_living.Count; i++)
        {
            var place = Object.ToLocal(m_living[i].Place);
            var isEnd = i == 0 || i == m_living.Count - 1;
            if (!isEnd && Vector2.Distance(place, m_points[^1]) < Spacing) continue;
            if (isEnd || Vector2.Dot(Aim.Unit(place - m_points[^1]), Aim.Unit(Object.ToLocal(m_living[i + 1].Place) - place)) <= m_tolerance) m_points.Add(place);
        }
    }
}

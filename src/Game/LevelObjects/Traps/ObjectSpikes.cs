namespace Wickward.Game;

/// <summary>A bed of fixed spikes, as long as its pit.</summary>
public sealed class ObjectSpikes : ObjectTrapBase, ISized
{
    /// <summary>The tips are thin: who only grazes the edge is not hurt.</summary>
    const float Margin = 0.2f;

    SpriteRenderer m_spikes = null!;
    SpriteRenderer? m_glow;
    BoxCollider m_area = null!;

    public void SetSize(float size)
    {
        m_spikes.Size = m_spikes.Size with { X = size };
        m_area.Size = m_area.Size with { X = size - Margin * 2 };
        if (m_glow != null) m_glow.Object.LocalScale = new((size + 1) / 2, 1);
    }
}

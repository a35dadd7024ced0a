namespace Wickward.Game;

/// <summary>A bed of fixed spikes, as long as its pit.</summary>
public sealed class ObjectSpikes : ObjectTrapBase, ISized
{
    /// <summary>Width at both ends that does not hurt, because the tips are thin.</summary>
    const float Margin = 0.2f;

    SpriteRenderer m_spikes = null!;
    SpriteRenderer? m_glow;
    BoxCollider m_area = null!;

    /// <summary>Kills a monster that is pushed in, so that nobody has to climb after it.</summary>
    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Layer == GameLayer.MonsterHit) other.Object.GetInParents<RoomMonster>()?.Perish();
    }

    /// <summary>Sets the length of the row, on whose first tile the object stands.</summary>
    public void SetSize(float size)
    {
        var middle = new Vector2((size - 1) / 2, 0);
        m_spikes.Size = m_spikes.Size with { X = size };
        m_spikes.Object.LocalPosition += middle;
        m_area.Size = m_area.Size with { X = size - Margin * 2 };
        m_area.Offset += middle;
        if (m_glow == null) return;
        m_glow.Object.LocalPosition += middle;
        m_glow.Object.LocalScale = new((size + 1) / 2, 1);
    }
}

using System.Numerics;

namespace Wickward.Engine;

/// <summary>Where the body is drawn: between the places of its last two steps, for even movement.</summary>
public sealed partial class Body
{
    Vector2 m_drawnFrom, m_drawnTo;
    bool m_movedByFrame;

    void NoteDrawing()
    {
        var jumped = Vector2.DistanceSquared(m_start, m_drawnTo) > LongestWay * LongestWay;
        m_drawnFrom = jumped || m_movedByFrame ? m_start : m_drawnTo;
        m_drawnTo = Object.Position;
        m_movedByFrame = false;
    }

    internal void Draw(float fraction)
    {
        var offset = Vector2.Zero;
        if (m_drawnFrom != m_drawnTo && Smooth)
        {
            // Code has moved the object since the last step: it is drawn where it was put.
            if (Object.Position != m_drawnTo) m_movedByFrame = true;
            else offset = (m_drawnFrom - m_drawnTo) * (1 - fraction);
            if (Above != null && Object.Parent is { } parent) offset -= parent.DrawPosition - parent.Position;
        }
        Object.DrawOffset = offset;
    }
}

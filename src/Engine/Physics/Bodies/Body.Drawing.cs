using System.Numerics;

namespace Wickward.Engine;

/// <summary>Between two steps the body is drawn on its way.</summary>
public sealed partial class Body
{
    Vector2 _drawnFrom, _drawnTo;
    bool _movedByFrame;

    void NoteDrawing()
    {
        var jumped = Vector2.DistanceSquared(_start, _drawnTo) > LongestWay * LongestWay;
        _drawnFrom = jumped || _movedByFrame ? _start : _drawnTo;
        _drawnTo = Object.Position;
        _movedByFrame = false;
    }

    internal void Draw(float fraction)
    {
        var offset = Vector2.Zero;
        if (_drawnFrom != _drawnTo && Smooth)
        {
            // Put somewhere between two steps: that is where it is to be seen.
            if (Object.Position != _drawnTo) _movedByFrame = true;
            else offset = (_drawnFrom - _drawnTo) * (1 - fraction);
            if (Above != null && Object.Parent is { } parent) offset -= parent.DrawPosition - parent.Position;
        }
        Object.DrawOffset = offset;
    }
}

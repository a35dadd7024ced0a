using System.Numerics;

namespace Wickward.Engine;

/// <summary>The collider's outlines in the solver.</summary>
public abstract partial class Collider
{
    /// <summary>Brings the solver's outlines up to date. True when the body's weight may lie elsewhere now.</summary>
    internal virtual bool RefreshFixtures(nkast.Aether.Physics2D.Dynamics.Body body, Vector2 place, float radians)
    {
        var (sin, cos) = MathF.SinCos(radians);
        var changed = false;
        foreach (var part in PlacedParts()) changed |= part.RefreshFixture(body, place, sin, cos);
        return changed;
    }

    internal virtual void DropFixtures()
    {
        foreach (var part in m_parts) part.DropFixture();
    }
}

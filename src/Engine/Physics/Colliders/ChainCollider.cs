using System.Numerics;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using Vector2 = System.Numerics.Vector2;

namespace Wickward.Engine;

/// <summary>A collider that is solid along lines. The solver gets each line in one piece, so that nothing catches on its joints.</summary>
public abstract class ChainCollider : Collider
{
    readonly List<Fixture> m_fixtures = [];
    Matrix3x2 m_seen;
    bool m_stale = true;

    /// <summary>The solid lines, in units of the object.</summary>
    private protected abstract ReadOnlySpan<GroundLine> Lines { get; }

    private protected void LinesChanged()
    {
        m_stale = true;
        Reshape();
    }

    internal override bool RefreshFixtures(nkast.Aether.Physics2D.Dynamics.Body body, Vector2 place, float radians)
    {
        // From the object to the solver's body.
        var seen = Matrix3x2.CreateTranslation(Offset) * Object.LocalToWorld * Matrix3x2.CreateTranslation(-place) * Matrix3x2.CreateRotation(-radians);
        if (!m_stale && m_fixtures.Count > 0 && m_fixtures[0].Body == body && Near(seen, m_seen))
        {
            foreach (var fixture in m_fixtures) fixture.SetLayer(Layer);
            return false;
        }
        DropFixtures();
        m_stale = false;
        m_seen = seen;
        if (MathF.Abs(seen.GetDeterminant()) < 1e-5f) return false;
        foreach (var line in Lines)
        {
            var points = new Vertices(line.Points.Length);
            foreach (var point in line.Points) points.Add(Put(point));
            var shape = new ChainShape(points, line.Closed) { Density = 0 };
            if (line.Before is { } before) shape.PrevVertex = Put(before);
            if (line.After is { } after) shape.NextVertex = Put(after);
            var fixture = new Fixture(shape) { Tag = this };
            body.Add(fixture);
            fixture.SetLayer(Layer);
            m_fixtures.Add(fixture);
        }
        return false;

        nkast.Aether.Physics2D.Common.Vector2 Put(Vector2 point) => Vector2.Transform(point, seen).ToSolver();
    }

    internal override void DropFixtures()
    {
        foreach (var fixture in m_fixtures) fixture.Drop();
        m_fixtures.Clear();
    }

    static bool Near(in Matrix3x2 a, in Matrix3x2 b) =>
        MathF.Abs(a.M11 - b.M11) + MathF.Abs(a.M12 - b.M12) + MathF.Abs(a.M21 - b.M21) + MathF.Abs(a.M22 - b.M22) < 1e-4f
        && Vector2.DistanceSquared(a.Translation, b.Translation) < 1e-8f;
}

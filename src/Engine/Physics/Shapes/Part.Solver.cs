using System.Numerics;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using Vector2 = System.Numerics.Vector2;

namespace Wickward.Engine;

/// <summary>The piece's fixture in the solver, with corners in units of the body.</summary>
sealed partial class Part
{
    Fixture? m_fixture;

    public void DropFixture()
    {
        m_fixture?.Drop();
        m_fixture = null;
    }

    /// <summary>Makes or updates the fixture; true when it is new or has changed.</summary>
    public bool RefreshFixture(nkast.Aether.Physics2D.Dynamics.Body body, Vector2 place, float sin, float cos)
    {
        if (m_fixture != null && (Vanished || m_fixture.Body != body)) DropFixture();
        if (Vanished) return false;
        Span<Vector2> corners = stackalloc Vector2[World.Length];
        for (var i = 0; i < corners.Length; i++) corners[i] = World[i].SeenFrom(place, sin, cos);
        if (m_fixture == null)
        {
            m_fixture = new Fixture(corners.Length == 1
                ? new CircleShape(Radius, Owner.Density) { Position = corners[0].ToSolver() }
                : new PolygonShape(ToVertices(corners), Owner.Density))
            { Tag = Owner };
            body.Add(m_fixture);
            m_fixture.SetLayer(Owner.Layer);
            return true;
        }
        m_fixture.SetLayer(Owner.Layer);
        // PERF: the fixture is changed in place. A new one takes four times as long and allocates.
        if (m_fixture.Shape is CircleShape circle)
        {
            if (circle.Radius == Radius && Near(circle.Position.ToOurs(), corners[0])) return false;
            circle.Radius = Radius;
            circle.Position = corners[0].ToSolver();
            return true;
        }
        var polygon = (PolygonShape)m_fixture.Shape;
        if (Same(polygon.Vertices, corners)) return false;
        polygon.Vertices = ToVertices(corners);
        return true;
    }

    static Vertices ToVertices(ReadOnlySpan<Vector2> corners)
    {
        var vertices = new Vertices(corners.Length);
        foreach (var corner in corners) vertices.Add(corner.ToSolver());
        return vertices;
    }

    /// <summary>Whether the corners are those of the fixture; the library may begin with another one.</summary>
    static bool Same(Vertices vertices, ReadOnlySpan<Vector2> corners)
    {
        if (vertices.Count != corners.Length) return false;
        var shift = 0;
        while (shift < corners.Length && !Near(vertices[shift].ToOurs(), corners[0])) shift++;
        for (var i = 0; i < corners.Length; i++)
            if (!Near(vertices[(i + shift) % corners.Length].ToOurs(), corners[i])) return false;
        return true;
    }

    static bool Near(Vector2 a, Vector2 b) => MathF.Abs(a.X - b.X) < 1e-4f && MathF.Abs(a.Y - b.Y) < 1e-4f;
}

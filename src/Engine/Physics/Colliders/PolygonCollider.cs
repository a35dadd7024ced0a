using System.Numerics;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.Decomposition;
using nkast.Aether.Physics2D.Common.PolygonManipulation;
using Vector2 = System.Numerics.Vector2;

namespace Wickward.Engine;

/// <summary>A collider with any outline; concave ones are cut into convex pieces.</summary>
public sealed class PolygonCollider : Collider
{
    Vector2[] m_points = [];

    public Vector2[] Points
    {
        get => m_points;
        set
        {
            m_points = value;
            Reshape();
        }
    }

    private protected override Part[] Shape(Part[] before)
    {
        if (m_points.Length < 3) return [];
        var outline = new Vertices(m_points.Length);
        foreach (var point in m_points) outline.Add((point + Offset).ToSolver());
        outline = SimplifyTools.CollinearSimplify(SimplifyTools.MergeIdenticalPoints(outline), 0);
        if (outline.Count < 3) return [];
        outline.ForceCounterClockWise();
        if (outline.IsConvex() && outline.Count <= 8) return [Piece(outline)];
        return Triangulate.ConvexPartition(outline, TriangulationAlgorithm.Bayazit, true, 0.001f, false).ConvertAll(Piece).ToArray();
    }

    Part Piece(Vertices corners)
    {
        corners.ForceCounterClockWise();
        var part = new Part(this, corners.Count);
        for (var i = 0; i < corners.Count; i++) part.Local[i] = corners[i].ToOurs();
        return part;
    }
}

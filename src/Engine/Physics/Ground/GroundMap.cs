using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// Tiles of ground, one unit each, from which a <see cref="GroundCollider"/> takes its shape. Several kinds can lie side
/// by side (floor, bare wall), each with a collider of its own on its own layer: they fit without a joint.
/// </summary>
public sealed class GroundMap(int width, int height)
{
    readonly GroundTile[] m_tiles = new GroundTile[width * height];
    readonly byte[] m_kinds = new byte[width * height];

    public int Width => width;
    public int Height => height;

    /// <summary>The tile at this place, counted from the lower left corner; outside of the map there is air.</summary>
    public GroundTile this[int x, int y] => IsInside(x, y) ? m_tiles[y * width + x] : GroundTile.Air;

    public void Set(int x, int y, GroundTile tile, int kind = 0)
    {
        m_tiles[y * width + x] = tile;
        m_kinds[y * width + x] = (byte)kind;
    }

    public int KindAt(int x, int y) => IsInside(x, y) && m_tiles[y * width + x] != GroundTile.Air ? m_kinds[y * width + x] : -1;

    /// <summary>Whether a point, in tiles, is in solid ground.</summary>
    public bool IsSolid(Vector2 point)
    {
        var (x, y) = ((int)MathF.Floor(point.X), (int)MathF.Floor(point.Y));
        return this[x, y] switch
        {
            GroundTile.Full => true,
            GroundTile.Rising => point.Y - y < point.X - x,
            GroundTile.Falling => point.Y - y < 1 - (point.X - x),
            _ => false,
        };
    }

    /// <summary>Whether a box, in tiles, keeps clear of all ground. Touching is allowed.</summary>
    public bool IsFree(Vector2 min, Vector2 max)
    {
        var slop = new Vector2(Overlap.Slop);
        (min, max) = (min + slop, max - slop);
        for (var y = (int)MathF.Floor(min.Y); y <= (int)MathF.Floor(max.Y); y++)
        {
            for (var x = (int)MathF.Floor(min.X); x <= (int)MathF.Floor(max.X); x++)
            {
                if (this[x, y] == GroundTile.Air) continue;
                // Only the corner that reaches deepest into a slope needs a test.
                var deepest = new Vector2(this[x, y] == GroundTile.Falling ? MathF.Max(min.X, x) : MathF.Min(max.X, x + 1 - Overlap.Slop), MathF.Max(min.Y, y));
                if (IsSolid(deepest)) return false;
            }
        }
        return true;
    }

    bool IsInside(int x, int y) => (uint)x < (uint)width && (uint)y < (uint)height;
}

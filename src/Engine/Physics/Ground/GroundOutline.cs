using System.Numerics;

namespace Wickward.Engine;

/// <summary>Walks around the ground of a map and merges the sides of its tiles into long lines.</summary>
sealed class GroundOutline
{
    /// <summary>A side of a tile, directed so that the ground is on its left.</summary>
    readonly record struct Side((int X, int Y) From, (int X, int Y) To, int Kind)
    {
        public (int X, int Y) Way => (To.X - From.X, To.Y - From.Y);
    }

    readonly Dictionary<(int, int), List<Side>> m_sides = [];

    public static List<GroundLine> Of(GroundMap map, int kind)
    {
        var outline = new GroundOutline();
        for (var y = 0; y < map.Height; y++)
            for (var x = 0; x < map.Width; x++)
                outline.AddTile(x, y, map[x, y], map.KindAt(x, y));
        var lines = new List<GroundLine>();
        while (outline.NextRound() is { } round) Cut(round, kind, lines);
        return lines;
    }

    void AddTile(int x, int y, GroundTile tile, int kind)
    {
        if (tile == GroundTile.Air) return;
        Add((x, y), (x + 1, y), kind);
        if (tile != GroundTile.Falling) Add((x + 1, y), (x + 1, y + 1), kind);
        if (tile == GroundTile.Full) Add((x + 1, y + 1), (x, y + 1), kind);
        else if (tile == GroundTile.Rising) Add((x + 1, y + 1), (x, y), kind);
        else Add((x + 1, y), (x, y + 1), kind);
        if (tile != GroundTile.Rising) Add((x, y + 1), (x, y), kind);
    }

    void Add((int, int) from, (int, int) to, int kind)
    {
        // Where two tiles share a side there is no surface.
        if (m_sides.TryGetValue(to, out var back) && back.RemoveAll(s => s.To == from) > 0) return;
        if (!m_sides.TryGetValue(from, out var sides)) m_sides[from] = sides = [];
        sides.Add(new Side(from, to, kind));
    }

    /// <summary>Takes the next closed outline, with straight pieces merged; null when none is left.</summary>
    List<Side>? NextRound()
    {
        var start = m_sides.Values.FirstOrDefault(s => s.Count > 0);
        if (start == null) return null;
        var side = start[0];
        var round = new List<Side>();
        do
        {
            m_sides[side.From].Remove(side);
            if (round.Count > 0 && round[^1].Kind == side.Kind && round[^1].Way is var last && IsStraight(last, side.Way))
                round[^1] = round[^1] with { To = side.To };
            else round.Add(side);
            // Where two tiles meet by their corners only, the outline stays with the tile it came along.
            side = m_sides[side.To].OrderByDescending(s => Turn(side.Way, s.Way)).FirstOrDefault();
        }
        while (side != default);
        if (round.Count > 1 && round[0].Kind == round[^1].Kind && IsStraight(round[^1].Way, round[0].Way))
        {
            round[0] = round[0] with { From = round[^1].From };
            round.RemoveAt(round.Count - 1);
        }
        return round;
    }

    static bool IsStraight((int X, int Y) a, (int X, int Y) b) => a.X * b.Y == a.Y * b.X && a.X * b.X + a.Y * b.Y > 0;

    /// <summary>Angle between two directions; above 0 for left turns.</summary>
    static double Turn((int X, int Y) a, (int X, int Y) b) => Math.Atan2(a.X * b.Y - a.Y * b.X, a.X * b.X + a.Y * b.Y);

    /// <summary>Cuts the lines of one kind out of an outline; where another kind goes on, its next corner is kept as the neighbour.</summary>
    static void Cut(List<Side> round, int kind, List<GroundLine> lines)
    {
        if (round.TrueForAll(s => s.Kind == kind))
        {
            lines.Add(new GroundLine(round.ConvertAll(s => Corner(s.From)).ToArray(), Closed: true));
            return;
        }
        for (var i = 0; i < round.Count; i++)
        {
            var before = round[(i + round.Count - 1) % round.Count];
            if (round[i].Kind != kind || before.Kind == kind) continue;
            var points = new List<Vector2> { Corner(round[i].From) };
            var at = i;
            for (; round[at].Kind == kind; at = (at + 1) % round.Count) points.Add(Corner(round[at].To));
            lines.Add(new GroundLine(points.ToArray(), Before: Corner(before.From), After: Corner(round[at].To)));
        }
    }

    static Vector2 Corner((int X, int Y) at) => new(at.X, at.Y);
}

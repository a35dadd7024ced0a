namespace Wickward.Game;

/// <summary>Darkness in rooms without a way in, so that nobody looks for one.</summary>
public sealed partial class FloorBuilder
{
    const float Night = 0.62f;
    /// <summary>Least share of back wall in a dark room; openings with less only show the sky.</summary>
    const float LeastWall = 0.5f;

    /// <summary>Darkens closed rooms. Comes after the objects, because gates lead into rooms without a door.</summary>
    void BuildDwellings()
    {
        var (seen, gates) = (new HashSet<(int X, int Y)>(), new List<IGate>());
        m_root.GetAllInChildren(gates, inactive: true);
        foreach (var gate in gates) Connected(((Component)gate).Object.Position, seen);
        if (m_floor.StartPlace is { } start) Connected(start, seen);
        if (m_floor.ExitPlace is { } exit) Connected(exit, seen);
        var night = Child("night").Add<TileRenderer>();
        (night.Order, night.Color) = (GameOrder.Tiles - 1, Color.White.WithAlpha(Night));
        for (var y = 0; y < m_floor.Height; y++)
            for (var x = 0; x < m_floor.Width; x++)
            {
                var room = Connected(new(x, y), seen);
                if (room.Count(cell => m_floor.HasBackWall(cell.X, cell.Y)) <= room.Count * LeastWall) continue;
                foreach (var cell in room) night.Add(cell.X, cell.Y, Tile("ground/inner"));
            }
    }

    /// <summary>Cells of air that hang together with this place, as far as they were not seen before.</summary>
    List<(int X, int Y)> Connected(Vector2 place, HashSet<(int X, int Y)> seen) => Connected((int)place.X, (int)place.Y, seen, (x, y) => !m_floor.IsSolid(x, y));

    /// <summary>Cells of a kind that hang together with this one, as far as they were not seen before.</summary>
    List<(int X, int Y)> Connected(int x, int y, HashSet<(int X, int Y)> seen, Func<int, int, bool> belongs)
    {
        var (found, todo) = (new List<(int X, int Y)>(), new Stack<(int X, int Y)>([(x, y)]));
        while (todo.TryPop(out var cell))
        {
            if (cell.X < 0 || cell.Y < 0 || cell.X >= m_floor.Width || cell.Y >= m_floor.Height || !belongs(cell.X, cell.Y) || !seen.Add(cell)) continue;
            found.Add(cell);
            todo.Push((cell.X + 1, cell.Y));
            todo.Push((cell.X - 1, cell.Y));
            todo.Push((cell.X, cell.Y + 1));
            todo.Push((cell.X, cell.Y - 1));
        }
        return found;
    }
}

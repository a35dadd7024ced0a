namespace Wickward.Game;

/// <summary>
/// Chooses the picture of every tile by its neighbours. Grass and caps stick out over the tile above, so tiles with ground on top
/// of them come first. Beyond the edges of the map the ground goes on.
/// </summary>
static class FloorTiles
{
    /// <summary>By solid neighbours: north 1, east 2, south 4, west 8.</summary>
    static readonly string[] s_names =
    [
        "single", "column_bottom", "beam_left", "bottom_left", "column_top", "column", "top_left", "left",
        "beam_right", "bottom_right", "beam", "bottom", "top_right", "right", "top", "inner",
    ];

    static readonly (int X, int Y, int Mask, string Name)[] s_corners =
        [(1, 1, 3, "corner_ne"), (-1, 1, 9, "corner_nw"), (1, -1, 6, "corner_se"), (-1, -1, 12, "corner_sw")];

    const int Below = 0, Above = 1, Last = 2;

    /// <summary>Ground, posts, slopes and one-way platforms.</summary>
    public static void AddGround(FloorFile floor, int marginX, int marginY, Action<int, int, string, int> add)
    {
        for (var y = floor.Height - 1 + marginY; y >= -marginY; y--)
            for (var x = -marginX; x < floor.Width + marginX; x++)
            {
                switch (floor.At(x, y))
                {
                    case FloorFile.Ground or FloorFile.Post: AddSolid(floor, x, y, add); break;
                    case FloorFile.Rising: add(x, y, "details/slope_up", Last); break;
                    case FloorFile.Falling: add(x, y, "details/slope_down", Last); break;
                    case FloorFile.Platform: add(x, y, Platform(floor, x, y), Above); break;
                }
            }
    }

    /// <summary>Stone behind rooms, with frames around its windows.</summary>
    public static void AddBackWall(FloorFile floor, int marginX, int marginY, Action<int, int, string, int> add)
    {
        for (var y = -marginY; y < floor.Height + marginY; y++)
            for (var x = -marginX; x < floor.Width + marginX; x++)
            {
                var stone = floor.HasBackWall(Inside(x, floor.Width), Inside(y, floor.Height));
                // Behind the ground beside it too: slopes and caps leave gaps.
                if (stone || floor.IsSolid(x, y) && HasBackWallBeside(floor, x, y)) add(x, y, (uint)(x * 7919 + y * 104729 + x * y * 31) % 16 is < 3 and not 0 and var pick ? $"back/wall_{pick}" : "back/wall", Below);
                if (stone) AddFrames(floor, x, y, add);
                else if (IsWindow(floor, x, y) && floor.HasBackWall(x, y + 1))
                {
                    if (floor.HasBackWall(x - 1, y) && IsWindow(floor, x + 1, y)) add(x, y, "back/arch_left", Above);
                    else if (floor.HasBackWall(x + 1, y) && IsWindow(floor, x - 1, y)) add(x, y, "back/arch_right", Above);
                }
            }
    }

    static void AddFrames(FloorFile floor, int x, int y, Action<int, int, string, int> add)
    {
        if (IsWindow(floor, x - 1, y)) add(x, y, "back/frame_left", Above);
        if (IsWindow(floor, x + 1, y)) add(x, y, "back/frame_right", Above);
        if (IsWindow(floor, x, y - 1)) add(x, y, "back/lintel", Above);
        if (IsWindow(floor, x, y + 1)) add(x, y, "back/sill", Last);
    }

    static bool IsWindow(FloorFile floor, int x, int y) => x > 0 && y > 0 && x < floor.Width - 1 && y < floor.Height - 1 && !floor.IsSolid(x, y) && !floor.HasBackWall(x, y);

    static bool HasBackWallBeside(FloorFile floor, int x, int y) =>
        x >= 0 && y >= 0 && x < floor.Width && y < floor.Height
        && (x + 1 < floor.Width && floor.HasBackWall(x + 1, y) || x > 0 && floor.HasBackWall(x - 1, y) || y + 1 < floor.Height && floor.HasBackWall(x, y + 1) || y > 0 && floor.HasBackWall(x, y - 1));

    static int Inside(int at, int size) => Math.Clamp(at, 0, size - 1);

    static void AddSolid(FloorFile floor, int x, int y, Action<int, int, string, int> add)
    {
        var mask = (floor.IsSolid(x, y + 1) ? 1 : 0) | (floor.IsSolid(x + 1, y) ? 2 : 0) | (floor.IsSolid(x, y - 1) ? 4 : 0) | (floor.IsSolid(x - 1, y) ? 8 : 0);
        var name = "ground/" + s_names[mask];
        // One tile in five looks different, always the same one.
        var pick = (uint)(x * 7919 + y * 104729 + x * y * 31) % 16;
        if (mask is 14 or 15 && pick < 3) name = $"details/{s_names[mask]}_{pick + 1}";
        add(x, y, name, (mask & 1) != 0 ? Below : Above);
        if (floor.At(x, y + 1) is FloorFile.Rising or FloorFile.Falling) return;
        foreach (var (dx, dy, both, corner) in s_corners)
            if ((mask & both) == both && !floor.IsSolid(x + dx, y + dy)) add(x, y, "details/" + corner, Above);
    }

    static string Platform(FloorFile floor, int x, int y)
    {
        // It runs into walls without an end.
        bool left = floor.At(x - 1, y) is FloorFile.Platform or FloorFile.Ground, right = floor.At(x + 1, y) is FloorFile.Platform or FloorFile.Ground;
        return left == right ? "details/oneway" : right ? "details/oneway_left" : "details/oneway_right";
    }
}

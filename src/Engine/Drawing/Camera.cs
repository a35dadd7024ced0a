using System.Numerics;

namespace Wickward.Engine;

/// <summary>The player's view of the world: 18 units high and as wide as the window, but at least 24 units.</summary>
public static partial class Camera
{
    const float Height = 18, LeastWidth = 24;

    static Vector2 s_window = new(1920, 1080);

    /// <summary>Middle of the view, with shaking.</summary>
    public static Vector2 Position { get; private set; }

    /// <summary>Half of the height that was asked for; narrow windows show more.</summary>
    public static float HalfHeight { get; private set; } = Height / 2;

    /// <summary>Width and height of the view in units, with zoom.</summary>
    public static Vector2 View => ViewFor(HalfHeight);

    /// <summary>Window pixels in one unit.</summary>
    public static float PixelsPerUnit => s_window.Y / View.Y;

    /// <summary>Size of the window in pixels; 1920 x 1080 without one.</summary>
    public static Vector2 Window
    {
        get => s_window;
        set => s_window = Vector2.Max(value, Vector2.One);
    }

    static Vector2 ViewFor(float halfHeight)
    {
        var aspect = s_window.X / s_window.Y;
        var zoom = halfHeight * 2 / Height;
        return aspect * Height >= LeastWidth
            ? new Vector2(Height * aspect, Height) * zoom
            : new Vector2(LeastWidth, LeastWidth / aspect) * zoom;
    }

    /// <summary>From the world to window pixels, y down.</summary>
    public static Vector2 ToScreen(Vector2 world) =>
        s_window / 2 + new Vector2(world.X - Position.X, Position.Y - world.Y) * PixelsPerUnit;

    public static Vector2 ToWorld(Vector2 screen)
    {
        var from = (screen - s_window / 2) / PixelsPerUnit;
        return Position + new Vector2(from.X, -from.Y);
    }

    public static bool Sees(Vector2 world, float margin = 0)
    {
        var far = Vector2.Abs(world - Position) - View / 2;
        return far.X <= margin && far.Y <= margin;
    }

    internal static bool Sees(Vector2 min, Vector2 max)
    {
        var half = View / 2;
        var (low, high) = (Position - half, Position + half);
        return max.X >= low.X && min.X <= high.X && max.Y >= low.Y && min.Y <= high.Y;
    }
}

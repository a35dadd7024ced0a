using System.Numerics;

namespace Wickward.Engine;

/// <summary>
/// The dark arch that frames the picture of every season; each half keeps to its edge of the window. It lies behind everything that can
/// be fought, taken or feared.
/// </summary>
public sealed class WindowCorners : Renderer
{
    const float Width = 2048, Height = 1152;

    public WindowCorners() => Order = 30;

    public override (Vector2 Min, Vector2 Max) Bounds => (Camera.Position, Camera.Position);

    protected internal override void Draw(Canvas canvas)
    {
        var view = Camera.View;
        var high = view.Y * 64 / Height;
        // Narrow windows need their width for the game.
        var wide = Math.Min(high, view.X * 64 / Width);
        var (edge, top) = (view.X / 2, Camera.Position.Y + view.Y / 2);
        var look = Look;
        canvas.Sprite(Pictures.Get("front/front_left"), new Matrix3x2(wide, 0, 0, high, Camera.Position.X - edge, top), look);
        canvas.Sprite(Pictures.Get("front/front_right"), new Matrix3x2(wide, 0, 0, high, Camera.Position.X + edge - Width / 64 * wide, top), look);
    }
}

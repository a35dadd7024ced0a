using System.Numerics;
using System.Runtime.InteropServices;

namespace Wickward.Engine;

/// <summary>A band along points: beams, ropes, aiming lines, paths.</summary>
public sealed class LineRenderer : Renderer
{
    /// <summary>Points in units of the object, or of the world with <see cref="InWorld"/>.</summary>
    public List<Vector2> Points { get; set; } = [];
    public bool InWorld { get; set; }
    public float Width { get; set; } = 0.1f;
    /// <summary>Width at the last point; below 0 the line is equally wide all along.</summary>
    public float EndWidth { get; set; } = -1;
    /// <summary>Colour at the last point; <see cref="Renderer.Color"/> is that of the first.</summary>
    public Color? EndColor { get; set; }
    /// <summary>A picture that is repeated along the line, as high as the line is wide.</summary>
    public SpriteFrame? Sprite { get; set; }
    public bool Additive { get; set; }
    /// <summary>Speed of the picture along the line, in units a second.</summary>
    public float Scroll { get; set; }

    public void SetPoint(int index, Vector2 point)
    {
        while (Points.Count <= index) Points.Add(point);
        Points[index] = point;
    }

    Matrix3x2 Matrix => InWorld ? Matrix3x2.Identity : Object.DrawMatrix;

    public override (Vector2 Min, Vector2 Max) Bounds
    {
        get
        {
            if (Points.Count < 2) return (new(float.MaxValue), new(float.MinValue));
            Vector2 min = Points[0], max = min;
            foreach (var point in CollectionsMarshal.AsSpan(Points))
            {
                min = Vector2.Min(min, point);
                max = Vector2.Max(max, point);
            }
            var half = new Vector2(MathF.Max(Width, EndWidth) / 2);
            return BoxAround(min - half, max + half, Matrix);
        }
    }

    protected internal override void Draw(Canvas canvas)
    {
        var points = CollectionsMarshal.AsSpan(Points);
        if (Sprite == null) canvas.Line(points, Width, Matrix, Color, EndColor ?? Color, EndWidth);
        else DrawPictures(canvas, points);
    }

    void DrawPictures(Canvas canvas, ReadOnlySpan<Vector2> points)
    {
        var look = Look;
        look.Additive = Additive;
        // The picture keeps its shape at any width of the line.
        var scale = Width / (Sprite!.Size.Y / 64);
        var step = Sprite.Size.X / 64 * scale;
        var passed = (float)(Time.Now * Scroll % step);
        for (var i = 1; i < points.Length; i++)
        {
            var way = points[i] - points[i - 1];
            var length = way.Length();
            if (length < 0.001f) continue;
            var matrix = new Matrix3x2(way.X / length * scale, way.Y / length * scale, -way.Y / length * scale, way.X / length * scale, points[i - 1].X, points[i - 1].Y);
            canvas.Tiled(Sprite, new(0, -Width / 2 / scale), new(length / scale, Width / 2 / scale), matrix * Matrix, look, new(passed / scale, 0));
            passed = (passed - length) % step;
        }
    }
}

using System.Numerics;

namespace Wickward.Engine;

/// <summary>Per-picture values that travel with every vertex, so that they cost no extra call.</summary>
public record struct Look(Color Tint)
{
    public Color Fill = Color.White;
    public float FillPhase;
    public float Brightness = 1;
    public float Grey;
    /// <summary>Light that only adds.</summary>
    public bool Additive;
    public static Look Plain => new(Color.White);
}

/// <summary>Where everything is drawn: our own batching of pictures, shapes and text. The same face for world and interface.</summary>
public sealed class Canvas
{
    /// <summary>A picture with its pivot at the origin of the matrix; 64 px are 1 unit in the world, 1 px is 1 unit in the interface.</summary>
    public void Sprite(SpriteFrame frame, in Matrix3x2 matrix, in Look look) => throw new NotImplementedException();
    /// <summary>Stretched into a rectangle (matrix space), borders kept when the picture has them.</summary>
    public void Sliced(SpriteFrame frame, Vector2 min, Vector2 max, in Matrix3x2 matrix, in Look look) => throw new NotImplementedException();
    public void Tiled(SpriteFrame frame, Vector2 min, Vector2 max, in Matrix3x2 matrix, in Look look) => throw new NotImplementedException();
    /// <summary>A part of a picture: bars (from 0 to 1 of the width) and pies (clockwise from above).</summary>
    public void Filled(SpriteFrame frame, Vector2 min, Vector2 max, FillKind kind, float share, in Matrix3x2 matrix, in Look look) => throw new NotImplementedException();
    public void Rect(Vector2 min, Vector2 max, in Matrix3x2 matrix, Color color) => throw new NotImplementedException();
    public void Triangles(ReadOnlySpan<Vector2> corners, ReadOnlySpan<Color> colors, in Matrix3x2 matrix) => throw new NotImplementedException();
    /// <summary>A band along points, for trails and ropes.</summary>
    public void Line(ReadOnlySpan<Vector2> points, float width, in Matrix3x2 matrix, Color from, Color to) => throw new NotImplementedException();
    public void Text(TextLayout text, in Matrix3x2 matrix, in Look look) => throw new NotImplementedException();

    /// <summary>Only what lies inside the rectangle (matrix space) is drawn until <see cref="PopClip"/>; nests.</summary>
    public void PushClip(Vector2 min, Vector2 max, in Matrix3x2 matrix) => throw new NotImplementedException();
    public void PopClip() => throw new NotImplementedException();
    /// <summary>What is drawn until <see cref="PopGroup"/> fades as one picture.</summary>
    public void PushGroup(float alpha) => throw new NotImplementedException();
    public void PopGroup() => throw new NotImplementedException();
}

public enum FillKind { Horizontal, HorizontalFromRight, Vertical, VerticalFromTop, Radial, RadialCounter }

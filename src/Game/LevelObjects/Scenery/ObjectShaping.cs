namespace Wickward.Game;

/// <summary>Sets its children out on a circle, or at even distances along a path.</summary>
public sealed class ObjectShaping : Component
{
    ShapingType shapeType;
    float radius = 3;
    Vector2[] localNodes = [Vector2.Zero];

    protected override void Awake()
    {
        if (shapeType == ShapingType.Circle) UpdateCirlePosition();
        else UpdatePolygonPosition();
    }

    /// <summary>Puts the first child to the right, the others on counter-clockwise.</summary>
    public void UpdateCirlePosition()
    {
        var count = Object.Children.Count;
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau / count * i);
            Object.Children[i].LocalPosition = new Vector2(cos, sin) * radius;
        }
    }

    public void UpdatePolygonPosition()
    {
        var path = new NodePath(localNodes);
        for (var i = 0; i < Object.Children.Count; i++) Object.Children[i].LocalPosition = path.Spread(i, Object.Children.Count).Place;
    }
}

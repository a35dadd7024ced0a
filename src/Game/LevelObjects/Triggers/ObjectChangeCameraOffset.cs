namespace Wickward.Game;

/// <summary>A zone in which the camera shows more of one side.</summary>
public sealed partial class ObjectChangeCameraOffset : Component
{
    public Vector2 offset;
}

namespace Wickward.Game;

/// <summary>A zone in which the camera shows more of one side.</summary>
public sealed class ObjectChangeCameraOffset : Component
{
    /// <summary>Only the upper body counts, or a hero on the edge would make the picture swing.</summary>
    const float BodyHeight = 0.5f;

    public Vector2 offset;

    protected override void OnTriggerEnter(Collider other) => Change(other, true);
    protected override void OnTriggerExit(Collider other) => Change(other, false);

    void Change(Collider other, bool inside)
    {
        if (other.Object.Tag == GameTag.PLAYER && other.Offset.Y >= BodyHeight) GameController.ChangeCameraOffset(this, inside);
    }
}

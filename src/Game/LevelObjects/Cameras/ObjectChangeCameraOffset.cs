namespace Wickward.Game;

/// <summary>A zone in which the camera shows more of one side.</summary>
public sealed class ObjectChangeCameraOffset : Component
{
    public Vector2 offset;

    protected override void OnTriggerEnter(Collider other) => Change(other, true);
    protected override void OnTriggerExit(Collider other) => Change(other, false);

    /// <summary>Reacts to the upper body only: with his feet, a hero on the edge would make the picture swing.</summary>
    void Change(Collider other, bool inside)
    {
        if (other.IsHeroBody()) GameController.ChangeCameraOffset(this, inside);
    }
}

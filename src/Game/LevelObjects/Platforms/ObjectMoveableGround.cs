namespace Wickward.Game;

/// <summary>As an elevator, but it jumps back to its first place when the hero is revived.</summary>
public sealed class ObjectMoveableGround : ObjectElevatorPath
{
    SceneObject? m_backupTrigger;

    protected override void ResetPlatform(MovingPlatform platform)
    {
        platform.ResetPlatform();
        m_backupTrigger?.SetActive(true);
    }
}

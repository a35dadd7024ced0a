namespace Wickward.Game;

/// <summary>A piece of the ground that slides away and back, and so opens and shuts a way.</summary>
public sealed class ObjectMoveableGround : ObjectElevatorPath
{
    protected override void Restart() => m_movingPlatform.ResetPlatform();
}

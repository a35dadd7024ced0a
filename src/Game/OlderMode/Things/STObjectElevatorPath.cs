namespace Wickward.Game;

/// <summary>A lift with a planned way.</summary>
public sealed class STObjectElevatorPath : KeyedLift
{
    STMovingPlatform m_movingPlatform = null!;

    protected override void Go(bool forward)
    {
        if (forward) m_movingPlatform.MoveForward();
        else m_movingPlatform.MoveBackward();
    }

    protected override void Restart()
    {
        Object.Position = m_movingPlatform.worldNodes[0];
        m_movingPlatform.RestartMove();
    }
}

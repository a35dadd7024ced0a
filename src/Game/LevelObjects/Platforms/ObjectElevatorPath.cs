namespace Wickward.Game;

/// <summary>A lift on a path of nodes.</summary>
public class ObjectElevatorPath : KeyedLift
{
    [Live] MovingPlatform m_movingPlatform = null!;

    protected override void Awake()
    {
        base.Awake();
        m_movingPlatform = Object.Need<MovingPlatform>();
    }

    protected override void Go(bool forward)
    {
        if (forward) m_movingPlatform.MoveForward();
        else m_movingPlatform.MoveBackward();
    }

    protected override void Restart() => m_movingPlatform.ResetPlatform();
}

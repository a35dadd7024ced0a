namespace Wickward.Game;

/// <summary>A locked door of two halves that part.</summary>
public sealed class ObjectDoorKey : KeyDoor
{
    const float Way = 2.5f;

    SceneObject m_top = null!, m_bot = null!;

    protected override void Open()
    {
        m_top.MoveLocalY(Way, Seconds).OnComplete(() => m_top.Get<Collider>()!.Enabled = false);
        m_bot.MoveLocalY(-Way, Seconds).OnComplete(() => m_bot.Get<Collider>()!.Enabled = false);
    }
}

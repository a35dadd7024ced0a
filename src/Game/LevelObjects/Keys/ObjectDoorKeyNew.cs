namespace Wickward.Game;

/// <summary>A chained door: the chain drops, then the door rises.</summary>
public sealed class ObjectDoorKeyNew : KeyDoor
{
    const float Way = 3.5f;

    SceneObject m_door = null!, m_chain = null!;

    protected override void Open() => m_chain.MoveLocalY(-Way, Seconds).SetEase(Ease.InQuad).OnComplete(() =>
        m_door.MoveLocalY(Way, Seconds).OnComplete(() => m_door.Get<Collider>()!.Enabled = false));
}

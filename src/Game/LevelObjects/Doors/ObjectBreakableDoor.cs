namespace Wickward.Game;

/// <summary>A worn-out door. Its pieces fly away from whoever smashes it.</summary>
public sealed class ObjectBreakableDoor : ObjectBreakable
{
    Template m_effectBroken = null!;
    SceneObject m_effectSpawnPos = null!;

    protected override void OnDeadFinish()
    {
        var pieces = Scene.Instantiate(m_effectBroken, Object.Parent);
        pieces.Position = m_effectSpawnPos.Position;
        if (m_attackerCache is { isNull: false } hit && hit.attacker!.Position.X > Object.Position.X) pieces.LocalScale *= new Vector2(-1, 1);
        GameController.ShakeCameraWeak();
        Scene.Destroy(Object);
    }
}

namespace Wickward.Game;

/// <summary>A worn-out door that blows break.</summary>
public sealed class ObjectBreakableDoor : ObjectBreakable
{
    Template m_effectBroken = null!;
    SceneObject m_effectSpawnPos = null!;

    protected override void OnDeadFinish()
    {
        Scatter(m_effectBroken, m_effectSpawnPos.Position);
        SoundManager.PlaySoundAt("obj-breakable-door-break", Object.Position);
        Scene.Destroy(Object);
    }
}

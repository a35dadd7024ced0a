namespace Wickward.Game;

/// <summary>A heart of the older mode, as it falls out of things.</summary>
public sealed class ObjectSingleHeartPhysics : Component
{
    string m_audioCollect = "loot-orb";
    [Live] bool m_stop;

    protected override void OnTriggerEnter(Collider other) => OnTrigger(other);

    public void OnTrigger(Collider other)
    {
        if (m_stop || !other.IsHero()) return;
        m_stop = true;
        SoundManager.PlaySound(m_audioCollect);
        GameControllerOld.UpdateHeart(1);
        Scene.Destroy(Object);
    }
}

namespace Wickward.Game;

/// <summary>Takes every blow until one of them carries magic: that one breaks it, for good.</summary>
public sealed class MagicShield : Component
{
    /// <summary>Shows that it is there.</summary>
    ParticleRenderer m_pulseEffect = null!;
    [Live] bool m_broken;

    /// <summary>True when the hit does not get through.</summary>
    public bool Takes(DamageDealerInfo info)
    {
        if (m_broken) return false;
        if (info.magicalDamage >= 1) Break();
        return true;
    }

    void Break()
    {
        m_broken = true;
        SoundManager.PlaySoundAt("mon-any-break", Object.Position);
        m_pulseEffect.Object.SetParent(Object.Parent, keepWorld: true);
        m_pulseEffect.Stop();
        Scene.Destroy(m_pulseEffect.Object, 2);
    }
}

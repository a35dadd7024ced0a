namespace Wickward.Game;

/// <summary>A plumb bob that bursts on the first that it meets: the hero or the ground.</summary>
public sealed class STObjectFlaxFall : ObjectTrapBase
{
    ObjectFlaxFall m_flax = null!;
    Template m_effectDead = null!;
    string m_audioEnd = "obj-flax-fall-hit";

    protected override void Start()
    {
        m_flax.Released += () => ToggleDamageDealers(true);
        m_flax.Landed += Burst;
        foreach (var dealer in m_damageDealers) dealer.onDamage += Burst;
    }

    void Burst()
    {
        if (!Object.IsAlive()) return;
        SoundManager.PlaySoundAt(m_audioEnd, m_flax.Tip, 10);
        Scene.Instantiate(m_effectDead, Object.Parent, m_flax.Tip);
        Scene.Destroy(Object);
    }
}

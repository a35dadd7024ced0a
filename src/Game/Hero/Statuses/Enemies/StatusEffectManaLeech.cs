namespace Wickward.Game;

/// <summary>A thread of mana runs from the victim to the hero. Numbers: mana of one pull, mana for its death, seconds between two pulls.</summary>
public sealed class StatusEffectManaLeech : StatusEffectOverTime
{
    int m_manaRestorePerTick, m_manaRestoreOnKilled;
    ParticleRenderer m_manaLeechParticle = null!;

    public override void Init(float duration, StatusEffectEnemyInfo info, STObjectInteractive target)
    {
        base.Init(duration, info, target);
        m_manaRestorePerTick = (int)Value(0, m_manaRestorePerTick);
        m_manaRestoreOnKilled = (int)Value(1, m_manaRestoreOnKilled);
        m_tickDuration = Value(2, m_tickDuration);
        m_manaLeechParticle.Object.Need<ParticleAttractor>().Target = RLPlayerController.Current?.Object;
    }

    protected override void Tick() => GameController.ChangeMana(m_manaRestorePerTick);

    public override void ClearStatus()
    {
        base.ClearStatus();
        // Particles on their way still arrive at the hero.
        m_manaLeechParticle.Object.Parent = m_target.Object.Parent;
        m_manaLeechParticle.Emitting = false;
        m_manaLeechParticle.DestroyAtEnd = true;
        if (m_target.isDead) GameController.ChangeMana(m_manaRestoreOnKilled);
    }
}

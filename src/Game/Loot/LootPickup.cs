using System.Collections;

namespace Wickward.Game;

/// <summary>What all fallen things share: they lie a moment before they can be taken, and go with their floor.</summary>
public abstract class LootPickup : Component
{
    const string Forgetful = "trait-forgetful";
    const float BlinkAfter = 2, GoneAfter = 3;

    protected Collider m_lootCollider = null!;
    protected Renderer m_picture = null!;
    protected string m_audioCollect = "loot-orb";
    [Live] protected bool m_canClaim;
    /// <summary>Whether it fades soon for a hero with the trait of forgetting.</summary>
    protected virtual bool CanBeForgotten => true;

    protected override void OnEnable()
    {
        m_canClaim = false;
        m_lootCollider.Enabled = false;
        m_picture.Color = m_picture.Color.WithAlpha(1);
        StartRoutine(BecomeClaimable());
        if (CanBeForgotten && TraitBridge.HasTrait(Forgetful)) StartRoutine(BeForgotten());
    }

    protected override void OnDisable() => Tweens.Kill(m_picture);

    IEnumerator BecomeClaimable()
    {
        yield return Wait.Seconds(LootModel.config.timeDelayToEnableClaimItem);
        m_canClaim = true;
        m_lootCollider.Enabled = true;
    }

    IEnumerator BeForgotten()
    {
        yield return Wait.Seconds(BlinkAfter);
        m_picture.Fade(0, 0.2f).SetEase(Ease.InExpo).SetLoops(-1, LoopKind.Yoyo);
        yield return Wait.Seconds(GoneAfter - BlinkAfter);
        Gone();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_canClaim && other.IsHero()) Take();
    }

    /// <summary>Gives it to the hero, wherever it lies.</summary>
    public void Take()
    {
        m_canClaim = false;
        if (m_audioCollect != "") SoundManager.PlaySound(m_audioCollect);
        Claim();
        Gone();
    }

    protected abstract void Claim();
    protected virtual void Gone() => Scene.Destroy(Object);
}

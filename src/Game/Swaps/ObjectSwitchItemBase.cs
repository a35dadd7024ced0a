using System.Collections;

namespace Wickward.Game;

/// <summary>A stand that offers a thing for the one that the hero carries. He looks at it by touch; what he leaves standing is gone with its floor.</summary>
public abstract class ObjectSwitchItemBase : Component
{
    /// <summary>Offers always the thing that the floor has chosen.</summary>
    protected bool isForceOption;
    /// <summary>Seconds before it can be taken, so that he takes nothing by accident that appears under his feet.</summary>
    float m_timeDelayClaim = 0.75f;
    Skeleton m_stand = null!;
    /// <summary>Picture of what lies here.</summary>
    SpriteRenderer itemIcon = null!;
    Collider m_lootCollider = null!;

    [Live] protected int targetItemId;
    [Live] bool m_canClaim;
    Routine? m_delayCanClaimRoutine;

    protected override void Awake() => GameController.levelLoadedEvent += OnLoadMap;

    protected override void OnEnable()
    {
        if (!HasAnyUse)
        {
            Scene.Destroy(Object);
            return;
        }
        InitInfo();
        StopRoutine(m_delayCanClaimRoutine);
        m_delayCanClaimRoutine = StartRoutine(IDelayCanClaim());
    }

    IEnumerator IDelayCanClaim()
    {
        m_canClaim = m_lootCollider.Enabled = false;
        m_stand.Play("appear");
        m_stand.Queue("idle", loop: true);
        yield return Wait.Seconds(m_timeDelayClaim);
        m_canClaim = m_lootCollider.Enabled = true;
    }

    /// <summary>Whether the hero has learned to use such a thing.</summary>
    protected virtual bool HasAnyUse => true;

    /// <summary>Chooses what lies here.</summary>
    protected abstract void InitInfo();

    protected void Offer(int id, SpriteFrame? icon)
    {
        targetItemId = id;
        itemIcon.Sprite = icon;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_canClaim && other.IsHero() && LevelObjectTools.HeroPlays) ClaimReward();
    }

    protected virtual void ClaimReward()
    {
        m_canClaim = m_lootCollider.Enabled = false;
        SoundManager.PlaySoundAt("obj-switch-item-take", Object.Position);
        Scene.Destroy(Object);
    }

    /// <summary>Removes a stand that is left of the floor before.</summary>
    void OnLoadMap()
    {
        if (m_canClaim) Scene.Destroy(Object);
    }
}

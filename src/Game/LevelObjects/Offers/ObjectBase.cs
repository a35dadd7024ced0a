using System.Collections;

namespace Wickward.Game;

/// <summary>Something with hit points in the older mode: a bar that follows, a clip of pain, and an end between two walls.</summary>
public abstract class ObjectBase : Component
{
    const float MAX_WIDTH_PROGRESS = 0.78125f, BarTime = 1.5f, Touching = 0.1f;

    protected int health = 1, coin = 10;
    protected SceneObject? center;
    /// <summary>The bar, and the lighter one that follows it.</summary>
    protected SpriteRenderer? healthProgress, m_healthBlack;
    protected Skeleton skeleton = null!;
    protected Template? coinEffect, m_effectBlood;
    string m_audioHit = "mon-any-hit";
    LayerMask m_wallLayer;
    /// <summary>Whether the clip of pain does not play, and whether a hit is not felt at all.</summary>
    protected bool lockHurt, ignoreHit;
    [Live] int m_currentHp;
    /// <summary>Collider whose width counts between walls; null for what no wall can crush.</summary>
    [Live] Collider? m_side;
    [Live] Routine? m_hpTimer, m_hurtTimer;
    [Live] string m_lastAnim = "";
    [Live] bool m_hurting;

    public int currentHp => m_currentHp;
    public bool isDead => m_currentHp <= 0;
    public Vector2 Middle => (center ?? Object).Position;

    protected override void Awake()
    {
        m_currentHp = health;
        if (m_wallLayer != 0) m_side = Object.GetInChildren<Collider>();
        if (healthProgress != null) SetWidths(MAX_WIDTH_PROGRESS);
    }

    public virtual void Dead() { }
    protected virtual void DOSlowSpeed() { }
    protected virtual void DoResumeSpeed() { }
    /// <summary>Called when a gold potion has reached it. True when that changes it.</summary>
    public virtual bool Transform() => false;
    public virtual void StartBehaviour() { }

    protected override void FixedUpdate()
    {
        if (center != null)
        {
            center.LocalScale = new(Object.LocalScale.X >= 0 ? 1 : -1, 1);
            center.Rotation = 0;
        }
        if (isDead || m_side == null) return;
        var (min, max) = m_side!.Bounds;
        var (middle, reach) = ((min + max) / 2, (max.X - min.X) / 2 + Touching);
        if (Physics.Ray(middle, Vector2.UnitX, reach, m_wallLayer).Hit && Physics.Ray(middle, -Vector2.UnitX, reach, m_wallLayer) is { Hit: true } left) Object.SendMessage("OnHit", left.Collider);
    }

    public virtual void Hurt(int hpToReduce)
    {
        if (isDead) return;
        SoundManager.PlaySoundAt(m_audioHit, Object.Position);
        m_currentHp -= hpToReduce;
        if (!ignoreHit)
        {
            if (m_hurtTimer is not { IsRunning: true }) m_lastAnim = skeleton.Current()?.Clip ?? "";
            m_hurtTimer?.Stop();
            m_hurtTimer = StartRoutine(ShowPain());
        }
        InitEffectBlood();
        UpdateHealthProgress();
    }

    public void UpdateHealthProgress()
    {
        if (healthProgress != null)
        {
            m_hpTimer?.Stop();
            m_hpTimer = StartRoutine(ShowBar());
        }
        Object.GetInChildren<HurtFlashEffect>()?.Fade();
        if (isDead) Dead();
    }

    public void InitEffectBlood()
    {
        if (m_effectBlood != null) Scene.Destroy(Scene.Instantiate(m_effectBlood, Object.Parent, Middle), 1);
    }

    IEnumerator ShowPain()
    {
        if (lockHurt) yield break;
        if (!m_hurting) DOSlowSpeed();
        m_hurting = true;
        skeleton.Play("hit");
        yield return Wait.Seconds(skeleton.Duration("hit"));
        if (isDead) yield break;
        m_hurting = false;
        DoResumeSpeed();
        if (!lockHurt && m_lastAnim != "") skeleton.Play(m_lastAnim, loop: true);
    }

    /// <summary>Shows the bar for a moment; the lighter one follows a little later.</summary>
    IEnumerator ShowBar()
    {
        const float wait = 0.3f, follow = 0.2f;
        var (from, to) = (m_healthBlack?.Size.X ?? 0, Math.Max(m_currentHp, 0) * MAX_WIDTH_PROGRESS / health);
        healthProgress!.Object.Parent?.SetActive(true);
        healthProgress.Size = healthProgress.Size with { X = to };
        for (var time = 0f; time < BarTime; time += Time.Delta)
        {
            if (m_healthBlack != null) m_healthBlack.Size = m_healthBlack.Size with { X = float.Lerp(from, to, Math.Clamp((time - wait) / follow, 0, 1)) };
            yield return null;
        }
        healthProgress.Object.Parent?.SetActive(false);
    }

    void SetWidths(float width)
    {
        healthProgress!.Size = healthProgress.Size with { X = width };
        if (m_healthBlack != null) m_healthBlack.Size = m_healthBlack.Size with { X = width };
    }
}

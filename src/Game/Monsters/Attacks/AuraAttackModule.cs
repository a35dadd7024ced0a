namespace Wickward.Game;

/// <summary>Areas that grow, burn for a while, and go: around the attacker, or where the target stood when it began.</summary>
public sealed class AuraAttackModule : AreaAttackModule
{
    /// <summary>Grows the areas during the wind-up; otherwise they come after it.</summary>
    bool m_enableReadyScaling = true;
    float m_readyStartScale = 0.2f;
    /// <summary>Seconds before the areas begin to grow.</summary>
    float m_readyDuration;
    bool m_followTarget;
    SceneObject[] m_auraObjects = [];
    /// <summary>Mark that warns until they hurt.</summary>
    SceneObject? m_attackIndicator;
    /// <summary>Places of the areas while nothing happens.</summary>
    [Live] Vector2[] m_places = [];
    [Live] Vector2 m_indicatorPlace;

    public override void Init(int damage, STObjectInteractive attacker)
    {
        base.Init(damage, attacker);
        SetDamage(m_auraObjects, damage, attacker);
        m_places = new Vector2[m_auraObjects.Length];
        for (var i = 0; i < m_places.Length; i++) m_places[i] = m_auraObjects[i].LocalPosition;
        if (m_attackIndicator == null) return;
        m_indicatorPlace = m_attackIndicator.LocalPosition;
        m_attackIndicator.SetActive(false);
    }

    protected override void AttackStartUp()
    {
        AttackCallback?.Invoke();
        if (m_followTarget && m_target.IsAlive())
        {
            foreach (var aura in m_auraObjects) PutAt(aura, m_target.Position);
            if (m_attackIndicator != null) PutAt(m_attackIndicator, m_target.Position);
        }
        m_attackIndicator?.SetActive(true);
        if (m_enableReadyScaling) Grow(m_skeleton.Duration(m_startUpAttackAnim));
    }

    /// <summary>Puts a thing down at a place, where it stays whoever walks away.</summary>
    void PutAt(SceneObject thing, Vector2 place)
    {
        thing.SetParent(m_parent, keepWorld: true);
        thing.Position = place;
    }

    /// <summary>Starts the attack. Each area reports the end of the start-up by itself, when it can hurt.</summary>
    protected override void EndStartUp() => AttackAnimation();

    protected override void Release()
    {
        m_attackIndicator?.SetActive(false);
        if (!m_enableReadyScaling) Grow(0);
    }

    /// <summary>Grows the areas, which cannot hurt before they are grown.</summary>
    void Grow(float seconds)
    {
        foreach (var aura in m_auraObjects)
        {
            var area = aura.Need<Collider>();
            area.Enabled = false;
            aura.LocalScale = new(m_readyStartScale);
            aura.SetActive(true);
            aura.Scale(1, seconds).SetDelay(m_readyDuration).OnComplete(() =>
            {
                StartUpCompleteCallback?.Invoke();
                area.Enabled = true;
            });
        }
    }

    protected override void Recover()
    {
        LoopEndCallback?.Invoke();
        base.Recover();
    }

    protected override void TakeBack()
    {
        for (var i = 0; i < m_places.Length; i++) Return(m_auraObjects[i], m_places[i]);
        if (m_attackIndicator != null) Return(m_attackIndicator, m_indicatorPlace);
    }

    void Return(SceneObject thing, Vector2 place)
    {
        Tweens.Kill(thing);
        thing.SetActive(false);
        thing.SetParent(Object, keepWorld: false);
        thing.LocalPosition = place;
    }
}

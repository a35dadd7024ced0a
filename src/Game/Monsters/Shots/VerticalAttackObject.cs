using System.Collections;

namespace Wickward.Game;

/// <summary>A strike out of the ground: a mark, then what comes up, and at the end of its way it flies on as shots.</summary>
public sealed class VerticalAttackObject : Component
{
    /// <summary>Seconds in which a strike that does not fly on goes back.</summary>
    const float Sinking = 0.15f;

    /// <summary>Parent of the shots that come up.</summary>
    SceneObject m_attackGroup = null!;
    SceneObject m_indicatorGroup = null!;
    string m_audio = "";

    [Live] float m_delayDuration, m_attackDuration, m_childProjectileSpeed, m_moveSpeed = 1, m_moveDistance;
    [Live] Vector2 m_hidden;
    [Live] int m_moveDirection;
    [Live] bool m_destroyChildWithParent;
    [Live] SceneObject? m_target;
    [Live] Action? m_attackActiveCallback;

    public SceneObject? Target { set => m_target = value; }
    public Action? AttackActiveCallback { set => m_attackActiveCallback = value; }

    public void InitDamage(int damage, SceneObject attacker)
    {
        foreach (var child in m_attackGroup.Children) child.Need<STObjectDealDamage>().UpdateDamage(damage, attacker);
    }

    public void InitDuration(float delayDuration, float attackDuration, bool destroyChildWithParent) =>
        (m_delayDuration, m_attackDuration, m_destroyChildWithParent) = (delayDuration, attackDuration, destroyChildWithParent);

    public void InitMovement(float moveSpeed, float moveDistance, int moveDirection) =>
        (m_moveSpeed, m_moveDistance, m_moveDirection) = (moveSpeed, moveDistance, moveDirection);

    public void InitProjectileSpeed(float speed) => m_childProjectileSpeed = speed;

    protected override void Awake() => m_attackGroup.SetActive(false);
    protected override void Start() => StartRoutine(IDelayAttack());

    IEnumerator IDelayAttack()
    {
        yield return Wait.Seconds(m_delayDuration);
        Attack();
        yield return Wait.Seconds(m_attackDuration - Sinking);
        if (m_childProjectileSpeed <= 0) m_attackGroup.MoveLocal(m_hidden, Sinking);
        yield return Wait.Seconds(Sinking);
        Scene.Destroy(Object);
    }

    void Attack()
    {
        m_indicatorGroup.SetActive(false);
        m_attackGroup.SetActive(true);
        if (m_audio != "") SoundManager.PlaySoundAt(m_audio, Object.Position);
        m_hidden = m_attackGroup.LocalPosition;
        var way = MathF.Abs(m_moveDistance);
        m_attackGroup.MoveLocal(m_hidden + new Vector2(0, m_moveDirection < 0 ? -way : way), way / Math.Max(m_moveSpeed, 0.1f)).OnComplete(LetGo);
    }

    void LetGo()
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Object.Rotation));
        for (var i = m_childProjectileSpeed > 0 ? m_attackGroup.ChildCount - 1 : -1; i >= 0; i--)
        {
            var shot = m_attackGroup.Children[i].Need<EnemyProjectile>();
            shot.Object.SetParent(Object.Parent, keepWorld: true);
            shot.Target = m_target;
            shot.Init(new(-sin, cos), m_childProjectileSpeed);
        }
        m_attackActiveCallback?.Invoke();
    }

    protected override void OnDestroy()
    {
        if (!m_destroyChildWithParent || Scene.TearingDown) return;
        foreach (var child in m_attackGroup.Children) child.Get<EnemyProjectile>()?.Blocked(ProjectileBlockingTier.Special);
    }
}

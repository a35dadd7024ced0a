namespace Wickward.Game;

/// <summary>A beam from a thing to a monster. It stretches out, moves with its start, and withdraws when the monster dies.</summary>
public sealed class STObjectMagicLine : Component
{
    float m_spreadOutTime = 1, m_spreadInTime = 0.5f;
    SceneObject? m_start, m_end;
    [Live] float m_baseScaleY;
    [Live] Tween? m_tween;
    [Live] bool m_withdraws;

    protected override void Awake()
    {
        m_baseScaleY = Object.LocalScale.Y;
        Stretch(0);
        GameController.monsterDeadEvent += (monster, _) =>
        {
            if (monster == m_end) Withdraw();
        };
    }

    protected override void Start()
    {
        if (m_tween == null && m_start.IsAlive() && m_end.IsAlive()) Init(m_start, m_end);
    }

    public void Init(SceneObject start, SceneObject end)
    {
        (m_start, m_end) = (start, end);
        var way = Middle(end) - Middle(start);
        Object.Position = Middle(start);
        if (way.Length() > 1e-5f) Object.Rotation = Aim.Angle(way);
        // The picture is half a unit long, and ends a little before the middle of the monster.
        Spread(0, Math.Max(2 * way.Length() - 1, 0), m_spreadOutTime);
    }

    /// <summary>Middle of an object; the position of a monster is between its feet.</summary>
    static Vector2 Middle(SceneObject bound) => bound.Get<STObjectInteractive>()?.Middle ?? bound.Position;

    Tween Spread(float from, float to, float seconds)
    {
        m_tween?.Kill();
        return m_tween = Tweens.Value(from, to, seconds, Stretch).SetTarget(Object);
    }

    void Stretch(float length) => Object.LocalScale = new(length, m_baseScaleY);

    protected override void LateUpdate()
    {
        if (m_tween == null) return;
        // Withdraws when one of its ends is gone.
        if (!m_start.IsAlive() || !m_end.IsAlive()) Withdraw();
        else if (!m_withdraws) Object.Position = Middle(m_start);
    }

    void Withdraw()
    {
        if (m_withdraws) return;
        m_withdraws = true;
        Spread(Object.LocalScale.X, 0, m_spreadInTime).OnComplete(() =>
        {
            GameController.ObjectDestroyed(Object);
            Scene.Destroy(Object);
        });
    }
}

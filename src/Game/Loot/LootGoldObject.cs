namespace Wickward.Game;

/// <summary>A coin that has burst out of something. A magnet draws it.</summary>
public sealed class LootGoldObject : LootPickup
{
    const float MagnetSpeed = 12;

    Template? m_effect;
    Body m_body = null!;
    /// <summary>Gold that the coin is worth, unless it is told another value.</summary>
    int m_goldBaseValue = 10;
    [Live] int m_goldType;
    [Live] SceneObject? m_target;

    public void Init(int goldType, int goldValue)
    {
        m_goldType = goldType;
        m_goldBaseValue = goldValue;
    }

    protected override void OnEnable()
    {
        m_target = null;
        m_body.Kind = BodyKind.Dynamic;
        base.OnEnable();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        base.OnTriggerEnter(other);
        if (!Object.Alive || !Object.ActiveInTree || m_target != null || other.Object.Tag != GameTag.MAGNET) return;
        m_target = other.Object;
        m_body.Kind = BodyKind.Kinematic;
        m_body.Velocity = Vector2.Zero;
    }

    protected override void Update()
    {
        if (!m_canClaim || !m_target.IsAlive()) return;
        var way = m_target.Position - Object.Position;
        var step = MagnetSpeed * Time.Delta;
        Object.Position += way.Length() <= step ? way : Vector2.Normalize(way) * step;
    }

    protected override void Claim()
    {
        if (m_effect != null) Scene.Instantiate(m_effect, Object.Parent, Object.Position);
        GoldValue.Pay(m_goldBaseValue, Object.Position);
    }

    protected override void Gone()
    {
        if (LootInGameManager.instance is { } manager) manager.ReleaseThisGold(this, m_goldType);
        else base.Gone();
    }
}

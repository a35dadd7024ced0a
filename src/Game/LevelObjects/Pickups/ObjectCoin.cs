namespace Wickward.Game;

/// <summary>A coin that hangs in a floor and points the way.</summary>
public sealed class ObjectCoin : Component
{
    const float MagnetSpeed = 12;

    int m_amount = 1;
    string m_audioCollect = "loot-coin";
    Template? m_effect;
    [Live] bool m_stop;
    [Live] SceneObject? m_target;

    protected override void OnEnable() => m_stop = false;

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_stop) return;
        if (other.Object.Tag == GameTag.MAGNET) m_target ??= other.Object;
        if (other.IsHero()) Collect();
    }

    protected override void Update()
    {
        if (m_stop || !m_target.IsAlive()) return;
        var way = m_target.Position - Object.Position;
        var step = MagnetSpeed * Time.Delta;
        Object.Position += way.Length() <= step ? way : Vector2.Normalize(way) * step;
    }

    void Collect()
    {
        m_stop = true;
        SoundManager.PlaySound(m_audioCollect);
        if (m_effect != null) Scene.Instantiate(m_effect, Object.Parent, Object.Position);
        GoldValue.Pay(m_amount, Object.Position);
        Scene.Destroy(Object);
    }
}

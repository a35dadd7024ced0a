namespace Wickward.Game;

/// <summary>A single coin of the older purse, as it falls out of things. It is taken by touch, or flies to whoever it belongs to.</summary>
public sealed class ObjectSingleCoinPhysics : Component
{
    /// <summary>Share of the way that is left after a second.</summary>
    const float Left = 1.5e-6f;

    Template m_effect = null!, m_text = null!;
    string m_audioCollect = "loot-coin";
    [Live] bool m_stop;
    [Live] SceneObject? m_owner;

    /// <summary>Number of coins that this one stands for.</summary>
    [Live] public int Value { private get; set; } = 1;

    public void FlyTo(SceneObject owner)
    {
        m_owner = owner;
        Object.Need<Body>().Kind = BodyKind.Kinematic;
    }

    protected override void Update()
    {
        if (m_owner.IsAlive()) Object.Position = Vector2.Lerp(m_owner.Position + Vector2.UnitY, Object.Position, MathF.Pow(Left, Time.Delta));
    }

    protected override void OnTriggerEnter(Collider other) => OnTrigger(other);

    public void OnTrigger(Collider other)
    {
        if (m_stop || !other.IsHero()) return;
        m_stop = true;
        SoundManager.PlaySound(m_audioCollect);
        Scene.Instantiate(m_effect, Object.Parent, Object.Position);
        Scene.Instantiate(m_text, Object.Parent, Object.Position).Need<CoinSingleEffect>().Init(Value, Object.Position, Object.Parent);
        Scene.Destroy(Object);
    }
}

namespace Wickward.Game;

/// <summary>A single coin of the older purse, as it falls out of things.</summary>
public sealed class ObjectSingleCoinPhysics : Component
{
    Template m_effect = null!, m_text = null!;
    string m_audioCollect = "loot-coin";
    [Live] bool m_stop;

    protected override void OnTriggerEnter(Collider other) => OnTrigger(other);

    public void OnTrigger(Collider other)
    {
        if (m_stop || !other.IsHero()) return;
        m_stop = true;
        SoundManager.PlaySound(m_audioCollect);
        Scene.Instantiate(m_effect, Object.Parent, Object.Position);
        Scene.Instantiate(m_text, Object.Parent, Object.Position).Need<CoinSingleEffect>().Init(1, Object.Position, Object.Parent);
        Scene.Destroy(Object);
    }
}

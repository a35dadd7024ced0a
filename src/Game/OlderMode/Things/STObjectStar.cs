namespace Wickward.Game;

/// <summary>A star to be found in old rooms, worth some coins.</summary>
public sealed class STObjectStar : Component
{
    int m_coins = 10;
    Template m_text = null!, m_effect = null!;
    string m_audio = "obj-old-star-take";
    [Live] bool m_stop;

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_stop || !other.IsHero()) return;
        m_stop = true;
        SoundManager.PlaySound(m_audio);
        Scene.Instantiate(m_effect, Object.Parent, Object.Position);
        Scene.Instantiate(m_text, Object.Parent, Object.Position).Need<CoinSingleEffect>().Init(m_coins, Object.Position, Object.Parent);
        Scene.Destroy(Object);
    }
}

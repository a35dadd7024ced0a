using System.Collections;

namespace Wickward.Game;

/// <summary>Base of things that drop coins over an area. The coins fall and lie there, or fly to the hero after a while.</summary>
public abstract class CoinDrop : Component
{
    /// <summary>Points that are worth a coin.</summary>
    const int Coin = 5;
    const float Lying = 2;

    /// <summary>Lowest and highest speed upwards; 0 lets the coins only fall.</summary>
    Vector2 m_up;

    protected int m_valueCoins = 5, m_numberCoin = 10;
    bool m_autoCollect;
    Template m_coinObject = null!;
    BoxCollider m_collider = null!;
    string m_audioDrop = "obj-old-coin-drop";

    public void UpdateCoin(int coin) => m_numberCoin = coin / m_valueCoins;

    protected IEnumerator IDrop()
    {
        yield return null;
        SoundManager.PlaySoundAt(m_audioDrop, Object.Position);
        var coins = new List<ObjectSingleCoinPhysics>();
        var (width, height) = (m_collider.Size.X / 2, m_collider.Size.Y / 2);
        for (var i = 0; i < m_numberCoin; i++)
        {
            var place = Object.Position + new Vector2(Chance.Range(-width, width), Chance.Range(0, height));
            var coin = Scene.Instantiate(m_coinObject, Object.Parent, place).Need<ObjectSingleCoinPhysics>();
            coin.Value = Math.Max(m_valueCoins / Coin, 1);
            if (m_up.Y > 0) coin.Object.Need<Body>().Velocity = new(Chance.Range(-m_up.X, m_up.X) / 2, Chance.Range(m_up.X, m_up.Y));
            coins.Add(coin);
        }
        if (!m_autoCollect) yield break;
        yield return Wait.Seconds(Lying);
        if (RLPlayerController.Current is not { } hero) yield break;
        foreach (var coin in coins)
            if (coin.IsAlive()) coin.FlyTo(hero.Object);
    }
}

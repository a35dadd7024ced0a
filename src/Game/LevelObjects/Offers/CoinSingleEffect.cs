namespace Wickward.Game;

/// <summary>Coins of the older purse: a number that rises from where they were found.</summary>
public sealed class CoinSingleEffect : Component
{
    /// <summary>What one of these coins is shown as.</summary>
    public const int Shown = 5;
    const float Rise = 1, Half = 0.5f;

    TextRenderer m_text = null!;
    SpriteRenderer? m_picture;

    /// <summary>Pays the coins, too.</summary>
    public void Init(int coins, Vector2 position, SceneObject? parent)
    {
        Play(coins, position, parent);
        GameControllerOld.UpdateCoin(coins);
    }

    /// <summary>Only the number, where the coins are paid already.</summary>
    public static void Show(Template effect, int coins, Vector2 position, SceneObject? parent) =>
        Scene.Instantiate(effect, parent, position).Need<CoinSingleEffect>().Play(coins, position, parent);

    void Play(int coins, Vector2 position, SceneObject? parent)
    {
        m_text.Text = $"+{coins * Shown}";
        Object.SetParent(parent, keepWorld: false);
        (Object.Position, Object.Rotation, Object.LocalScale) = (position, 0, Vector2.One);
        Object.MoveY(position.Y + Rise, Half);
        m_picture?.Fade(0, Half).SetDelay(Half);
        m_text.Fade(0, Half).SetDelay(Half).OnComplete(() => Scene.Destroy(Object));
    }
}

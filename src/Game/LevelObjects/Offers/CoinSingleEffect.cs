namespace Wickward.Game;

/// <summary>Coins of the older purse: what they are worth rises from where they were found.</summary>
public sealed class CoinSingleEffect : Component
{
    const float Rise = 1, Half = 0.5f;

    TextRenderer m_text = null!;
    SpriteRenderer? m_picture;

    /// <summary>Pays the coins and shows their worth.</summary>
    public void Init(int coins, Vector2 position, SceneObject? parent)
    {
        m_text.Text = $"+{GameControllerOld.UpdateCoin(coins)}";
        Object.SetParent(parent, keepWorld: false);
        (Object.Position, Object.Rotation, Object.LocalScale) = (position, 0, Vector2.One);
        Object.MoveY(position.Y + Rise, Half);
        m_picture?.Fade(0, Half).SetDelay(Half);
        m_text.Fade(0, Half).SetDelay(Half).OnComplete(() => Scene.Destroy(Object));
    }
}

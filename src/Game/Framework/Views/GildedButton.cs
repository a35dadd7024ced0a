namespace Wickward.Game;

/// <summary>A button that is gold while it is the one to press, and blue otherwise.</summary>
public sealed class GildedButton : Component
{
    Button m_button = null!;
    UiImage m_image = null!;
    UiText m_label = null!;
    SpriteFrame m_gold = null!, m_goldPressed = null!, m_plain = null!, m_plainPressed = null!;

    public Button Button => m_button;

    public bool IsGold
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            (m_image.Sprite, m_button.PressedSprite, m_label.Style) = value ? (m_gold, m_goldPressed, "button-main") : (m_plain, m_plainPressed, "button");
        }
    }
}

using System.Collections;

namespace Wickward.Game;

/// <summary>A line of the receipt.</summary>
public sealed class MapEventRoomPopupRewardItemView : Component
{
    UiImage m_icon = null!;
    UiText m_nameText = null!, m_descriptionText = null!, m_amountText = null!;
    UiGroup m_itemCanvasGroup = null!;

    public void Init(SpriteFrame? icon, string name, string description, string amount) =>
        (m_icon.Sprite, m_nameText.Text, m_descriptionText.Text, m_amountText.Text) = (icon, name, description, amount);

    public void SlideIn(float delay, float seconds)
    {
        m_itemCanvasGroup.Alpha = 0;
        m_itemCanvasGroup.Fade(1, seconds).SetDelay(delay).SetUnscaled();
    }

    /// <summary>Lets the thing on this line tremble, turn over, and become something else.</summary>
    public void Exchange(float delay, Action become) => StartRoutine(IExchange(delay, become));

    IEnumerator IExchange(float delay, Action become)
    {
        const float trembles = 0.75f, turns = 0.2f, bursts = 0.25f;
        yield return Wait.RealSeconds(delay);
        Object.Shake(trembles, 12, 20).SetUnscaled();
        yield return Wait.RealSeconds(trembles);
        Object.Scale(new Vector2(0, 1), turns).SetUnscaled();
        yield return Wait.RealSeconds(turns);
        become();
        SoundManager.PlaySound("ui-select");
        Object.Scale(new Vector2(1.12f), bursts).SetEase(Ease.OutBack).SetUnscaled();
        yield return Wait.RealSeconds(bursts);
        Object.Scale(1, turns).SetUnscaled();
    }
}

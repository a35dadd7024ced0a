namespace Wickward.Game;

/// <summary>One thing that a run has paid, and whether it was paid twice.</summary>
public sealed class MapHomePanelCompleteItemView : Component
{
    UiImage m_icon = null!;
    UiText m_amountText = null!;
    SceneObject m_x2RewardIcon = null!;

    public void Init(int itemId, int amount, bool doubled)
    {
        m_icon.Sprite = ItemBridge.GetItemInfo(itemId).sprite;
        m_amountText.Text = (doubled ? amount * 2 : amount).FormatNumber();
        m_x2RewardIcon.SetActive(doubled);
        if (doubled) m_x2RewardIcon.PunchScale(new(0.4f), 0.5f, 4).SetUnscaled();
    }
}

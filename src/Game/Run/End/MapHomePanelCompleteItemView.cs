namespace Wickward.Game;

/// <summary>A reward in the summary of the last run, and whether it was doubled.</summary>
public sealed class MapHomePanelCompleteItemView : Component
{
    UiImage m_icon = null!;
    UiText m_amountText = null!, m_nameText = null!;
    SceneObject m_x2RewardIcon = null!;

    [Live] public int ItemId { get; private set; }
    [Live] public int Amount { get; private set; }
    [Live] public bool Doubled { get; private set; }

    public void Init(int itemId, int amount, bool doubled)
    {
        (ItemId, Amount, Doubled) = (itemId, amount, doubled);
        var item = ItemBridge.GetItemInfo(itemId);
        (m_icon.Sprite, m_nameText.Text) = (item.sprite, item.name);
        m_amountText.Text = (doubled ? amount * 2 : amount).FormatNumber();
        m_x2RewardIcon.SetActive(doubled);
        if (doubled) m_x2RewardIcon.PunchScale(new(0.4f), 0.5f, 4).SetUnscaled();
    }
}

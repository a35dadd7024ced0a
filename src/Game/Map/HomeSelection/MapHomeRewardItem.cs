namespace Wickward.Game;

/// <summary>One thing that a stage pays.</summary>
public sealed class MapHomeRewardItem : Component
{
    UiImage m_frame = null!, m_icon = null!;
    UiText m_amount = null!;
    SceneObject m_taken = null!;

    public void Init(RewardBridgeInfo line, bool claimed)
    {
        m_frame.Sprite = ItemBridge.GetRarityInfo(line.rarityId)?.frameSprite;
        m_icon.Sprite = ItemBridge.GetItemInfo(line.itemId).sprite;
        m_amount.Text = line.amount.FormatNumber();
        m_taken.SetActive(claimed);
    }
}

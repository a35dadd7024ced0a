namespace Wickward.Game;

/// <summary>The picture of an item, wherever one is shown: its rarity as colour, and how many. A tap can tell more about it.</summary>
public sealed class ItemView : Component
{
    UiImage m_rarityImage = null!, m_iconImage = null!;
    UiText? m_valueText;
    SceneObject? m_claimedLabel, m_mergeLevel;
    [Live] PopupItemInfo? m_shown;

    public void Init(int itemId, int quantity, int rarity, bool isClaimed = false) => Init(ItemBridge.GetItemInfo(itemId), quantity, rarity, isClaimed);

    /// <summary>An amount below 0 stands for all that one owns. Resources have a rarity of their own.</summary>
    public void Init(ItemInfo itemInfo, int quantity, int rarity, bool isClaimed = false)
    {
        var shownRarity = itemInfo.IsResource ? ItemBridge.GetResourceInfoFromItem(itemInfo.id)?.rarity ?? rarity : rarity;
        m_shown = new(itemInfo, quantity, shownRarity, isClaimed);
        var isOwned = quantity < 0;
        m_iconImage.Object.SetActive(true);
        m_iconImage.Sprite = itemInfo.sprite;
        m_rarityImage.Sprite = Pictures.Get($"rarity/cell_{shownRarity}");
        if (isOwned) quantity = itemInfo.IsResource ? ItemBridge.GetResourceAmountByItem(itemInfo.id) : EquipmentBridge.GetEquipmentAmount(itemInfo.equipmentId, rarity);
        // A single piece needs no number.
        m_valueText?.Text = quantity > (itemInfo.IsEquipment ? 1 : 0) || isOwned ? quantity.FormatNumber() : "";
        m_claimedLabel?.SetActive(isClaimed);
        if (m_mergeLevel == null) return;
        var level = itemInfo.IsEquipment && ItemBridge.GetRarityInfo(rarity) is { mergeOnly: true } merged ? merged.mergeLevel : 0;
        m_mergeLevel.SetActive(level > 0);
        m_mergeLevel.Find("label")!.Need<UiText>().Text = $"{level}";
    }

    /// <summary>An empty place.</summary>
    public void Clear()
    {
        m_shown = null;
        m_rarityImage.Sprite = Pictures.Get("kit/cell_empty");
        m_iconImage.Object.SetActive(false);
        m_valueText?.Text = "";
        m_claimedLabel?.SetActive(false);
        m_mergeLevel?.SetActive(false);
    }

    public void ShowInfo()
    {
        if (m_shown is { } shown) PopupItemInfoBridge.UpdateItemInfo(shown);
    }
}

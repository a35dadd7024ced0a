namespace Wickward.Game;

/// <summary>Fills the picture of an item, wherever one is shown: its rarity as colour, and how many.</summary>
static class ItemCell
{
    public static void Fill(SceneObject cell, ItemInfo? item, int rarityId, int amount)
    {
        cell.Find("cell")!.Need<UiImage>().Sprite = Pictures.Get($"rarity/cell_{rarityId}");
        cell.Find("icon")!.Need<UiImage>().Sprite = item?.sprite;
        cell.Find("count")!.Need<UiText>().Text = amount > 1 ? amount.FormatNumber() : "";
        var rarity = item is { IsEquipment: true } ? ItemBridge.GetRarityInfo(rarityId) : null;
        cell.Find("merged")!.SetActive(rarity is { mergeOnly: true });
        cell.Find("merged/label")!.Need<UiText>().Text = $"{rarity?.mergeLevel}";
    }
}

namespace Wickward.Game;

/// <summary>Fills the picture of a piece, wherever one is shown.</summary>
static class EquipmentCell
{
    public static void Fill(SceneObject cell, int equipmentId, int rarityId, bool worn, bool raise)
    {
        cell.Find("cell")!.Need<UiImage>().Sprite = Pictures.Get($"rarity/cell_{rarityId}");
        cell.Find("icon")!.Need<UiImage>().Sprite = ItemBridge.GetEquipmentItemInfo(equipmentId)?.sprite;
        cell.Find("worn")!.SetActive(worn);
        cell.Find("raise")!.SetActive(raise);
        var rarity = ItemBridge.GetRarityInfo(rarityId);
        cell.Find("merged")!.SetActive(rarity is { mergeOnly: true });
        cell.Find("merged/label")!.Need<UiText>().Text = $"{rarity?.mergeLevel}";
    }
}

namespace Wickward.Game;

/// <summary>A piece that can be worn, with the marks that belong to it.</summary>
static class EquipmentCell
{
    public static void Fill(SceneObject cell, int equipmentId, int rarityId, bool worn, bool raise)
    {
        ItemCell.Fill(cell, ItemBridge.GetEquipmentItemInfo(equipmentId), rarityId, 1);
        cell.Find("icon")!.SetActive(true);
        cell.Find("worn")!.SetActive(worn);
        cell.Find("raise")!.SetActive(raise);
    }

    /// <summary>An empty place.</summary>
    public static void Clear(SceneObject cell)
    {
        cell.Find("cell")!.Need<UiImage>().Sprite = Pictures.Get("kit/cell_empty");
        cell.Find("icon")!.SetActive(false);
        foreach (var mark in (ReadOnlySpan<string>)["worn", "raise", "merged", "badge", "taken"]) cell.Find(mark)?.SetActive(false);
    }
}

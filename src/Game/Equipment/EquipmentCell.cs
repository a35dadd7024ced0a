namespace Wickward.Game;

/// <summary>Fills the cell of a piece with its picture and its marks.</summary>
static class EquipmentCell
{
    public static void Fill(SceneObject cell, int equipmentId, int rarityId, bool worn, bool raise)
    {
        cell.Need<ItemView>().Init(ItemBridge.GetEquipmentItemInfo(equipmentId)!, 0, rarityId);
        cell.Find("worn")!.SetActive(worn);
        cell.Find("raise")!.SetActive(raise);
    }

    /// <summary>Shows an empty cell.</summary>
    public static void Clear(SceneObject cell)
    {
        cell.Need<ItemView>().Clear();
        foreach (var mark in (ReadOnlySpan<string>)["worn", "raise", "badge", "taken"]) cell.Find(mark)?.SetActive(false);
    }
}

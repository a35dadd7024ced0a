namespace Wickward.Game;

/// <summary>A piece that can be worn, with the marks that belong to it.</summary>
static class EquipmentCell
{
    public static void Fill(SceneObject cell, int equipmentId, int rarityId, bool worn, bool raise)
    {
        cell.Need<ItemView>().Init(ItemBridge.GetEquipmentItemInfo(equipmentId)!, 0, rarityId);
        cell.Find("worn")!.SetActive(worn);
        cell.Find("raise")!.SetActive(raise);
    }

    /// <summary>An empty place.</summary>
    public static void Clear(SceneObject cell)
    {
        cell.Need<ItemView>().Clear();
        foreach (var mark in (ReadOnlySpan<string>)["worn", "raise", "badge", "taken"]) cell.Find(mark)?.SetActive(false);
    }
}

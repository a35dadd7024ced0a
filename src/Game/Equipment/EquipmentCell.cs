namespace Wickward.Game;

/// <summary>A piece that can be worn, with the marks that belong to it.</summary>
static class EquipmentCell
{
    public static void Fill(SceneObject cell, int equipmentId, int rarityId, bool worn, bool raise)
    {
        ItemCell.Fill(cell, ItemBridge.GetEquipmentItemInfo(equipmentId), rarityId, 1);
        cell.Find("worn")!.SetActive(worn);
        cell.Find("raise")!.SetActive(raise);
    }
}

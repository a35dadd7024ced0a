namespace Wickward.Game;

/// <summary>All resources of one type, or all pieces of one grade.</summary>
public sealed class RewardPool
{
    public ItemType itemType;
    public ResourceType resourceType;
    public EquipmentGrade equipmentGrade;

    ItemInfo[] Items => itemType switch
    {
        ItemType.Equipment => Array.FindAll(ItemBridge.GetEquipmentPool(), item => EquipmentBridge.GetEquipmentInfo(item.equipmentId).grade == equipmentGrade),
        ItemType.Resource => Array.FindAll(ItemBridge.GetResourcePool(), item => ItemBridge.GetResourceInfoFromItem(item.id)?.type == resourceType),
        _ => [],
    };

    /// <summary>One line for each thing that was drawn. Pieces are as rare as what stands for them.</summary>
    public List<RewardBridgeInfo> Draw(int itemId, int draws)
    {
        var (items, lines) = (Items, new List<RewardBridgeInfo>());
        if (items.Length == 0) return lines;
        for (var i = 0; i < draws; i++)
        {
            var drawn = Chance.Pick(items).id;
            if (lines.Find(line => line.itemId == drawn) is { } line) line.amount++;
            else lines.Add(new() { itemId = drawn, rarityId = ItemBridge.GetResourceInfoFromItem(itemType == ItemType.Resource ? drawn : itemId)?.rarity ?? 0, amount = 1 });
        }
        return lines;
    }
}

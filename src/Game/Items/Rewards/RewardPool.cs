namespace Wickward.Game;

/// <summary>A pool that rewards are drawn from: all resources of a type, or all equipment of a grade.</summary>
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

    /// <summary>Draws so many things; equal ones share a line. Equipment gets the rarity of the item that stands for the pool.</summary>
    public List<RewardBridgeInfo> Draw(int itemId, int draws)
    {
        var (items, lines) = (Items, new List<RewardBridgeInfo>());
        if (items.Length == 0) return lines;
        for (var i = 0; i < draws; i++)
        {
            var drawn = Chance.Pick(items).id;
            RewardBridge.Add(lines, new() { itemId = drawn, rarityId = ItemBridge.GetResourceInfoFromItem(itemType == ItemType.Resource ? drawn : itemId)?.rarity ?? 0, amount = 1 });
        }
        return lines;
    }
}

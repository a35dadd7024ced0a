namespace Wickward.Game;

/// <summary>Merging: one piece and its materials become one piece of the next rarity.</summary>
public static partial class EquipmentBridge
{
    /// <summary>What is rarer nobody merges without having chosen it.</summary>
    const int c_quickMergeBelow = 3;

    /// <summary>Whether there is enough of what fits, the piece itself included.</summary>
    public static bool EquipmentCanMerge(int equipmentId, int rarityId) =>
        CanRise(rarityId) && GetAvailableMergeMaterial(equipmentId, rarityId).Sum(stack => (long)stack.amount) > ItemBridge.GetRarityInfo(rarityId)!.mergeAmount;

    /// <summary>All stacks that this piece accepts. The last one of what is worn is no material.</summary>
    public static EquipmentBridgeInfo[] GetAvailableMergeMaterial(int equipmentId, int rarityId)
    {
        if (ItemBridge.GetRarityInfo(rarityId) is not { NoMerge: false } rules) return [];
        var weaponType = GetEquipmentInfo(equipmentId).weaponType;
        return Array.FindAll(GetInventory(), stack => stack.amount > (stack.hasEquip ? 1 : 0)
            && (!rules.EquipmentMergeReq || stack.equipmentId == equipmentId)
            && (!rules.RarityMergeReq || rules.CheckMergeRarity(stack.rarityId))
            && (!rules.TypeMergeReq || GetEquipmentInfo(stack.equipmentId).weaponType == weaponType));
    }

    /// <summary>The new piece; (-1, -1) when something is missing, and then nothing was taken. What was worn stays worn, one rarity higher.</summary>
    public static (int equipmentId, int rarityId) MergeTargetEquipment((int equipmentId, int rarityId) mergeTarget, (int equipmentId, int rarityId, int amount)[] mergeMaterials)
    {
        var (piece, rarity) = mergeTarget;
        if (!CanRise(rarity) || Array.Exists(mergeMaterials, material => material.amount < 1)
            || mergeMaterials.Sum(material => (long)material.amount) < ItemBridge.GetRarityInfo(rarity)!.mergeAmount) return (-1, -1);
        EquipmentBridgeInfo[] changes = [new(piece, rarity, -1), new(piece, rarity + 1, 1), .. mergeMaterials.Select(material => new EquipmentBridgeInfo(material.equipmentId, material.rarityId, -material.amount))];
        foreach (var (equipmentId, rarityId, _) in mergeMaterials)
        {
            if ((equipmentId, rarityId) == mergeTarget || !EquipmentModel.IsWorn(equipmentId, rarityId)) continue;
            var taken = mergeMaterials.Sum(material => (material.equipmentId, material.rarityId) == (equipmentId, rarityId) ? (long)material.amount : 0);
            if (EquipmentModel.GetAmount(equipmentId, rarityId) <= taken) return (-1, -1);
        }
        if (!EquipmentModel.TryChange(changes)) return (-1, -1);
        if (EquipmentModel.IsWorn(piece, rarity) && EquipmentModel.GetAmount(piece, rarity) == 0) UpdateEquipment(piece, GetEquipmentInfo(piece).weaponType, rarity + 1);
        return (piece, rarity + 1);
    }

    public static bool CheckCanQuickMerge() => Array.Exists(GetInventory(), stack => PickMaterials(stack) != null);

    /// <summary>Merges all that is common, uncommon or rare, also what comes of it, and tells what is left of that in the end.</summary>
    public static List<(int equipmentId, int rarityId)> QuickMerge()
    {
        var products = new List<(int equipmentId, int rarityId)>();
        while (MergeNext(products)) { }
        if (products.Count > 0) EquipmentController.mergeEquipmentEvent.Raise();
        UpdateNotificationState();
        return products;
    }

    static bool MergeNext(List<(int equipmentId, int rarityId)> products)
    {
        foreach (var stack in GetInventory())
        {
            if (PickMaterials(stack) is not { } materials || MergeTargetEquipment((stack.equipmentId, stack.rarityId), materials) is not { equipmentId: >= 0 } product) continue;
            products.Remove((stack.equipmentId, stack.rarityId));
            foreach (var (equipmentId, rarityId, amount) in materials)
                for (var i = 0; i < amount; i++) products.Remove((equipmentId, rarityId));
            products.Add(product);
            return true;
        }
        return false;
    }

    /// <summary>For one piece of the stack; null when it is too rare for the press or something is missing.</summary>
    static (int equipmentId, int rarityId, int amount)[]? PickMaterials(EquipmentBridgeInfo target)
    {
        if (target.amount < 1 || target.rarityId >= c_quickMergeBelow || !EquipmentCanMerge(target.equipmentId, target.rarityId)) return null;
        var missing = ItemBridge.GetRarityInfo(target.rarityId)!.mergeAmount;
        var materials = new List<(int, int, int)>();
        foreach (var stack in GetAvailableMergeMaterial(target.equipmentId, target.rarityId))
        {
            var amount = Math.Min(missing, stack == target || stack.hasEquip ? stack.amount - 1 : stack.amount);
            if (amount < 1) continue;
            materials.Add((stack.equipmentId, stack.rarityId, amount));
            missing -= amount;
        }
        return missing > 0 ? null : [.. materials];
    }

    static bool CanRise(int rarityId) => ItemBridge.GetRarityInfo(rarityId) is { NoMerge: false } && ItemBridge.GetRarityInfo(rarityId + 1) != null;
}

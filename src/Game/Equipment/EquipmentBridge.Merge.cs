namespace Wickward.Game;

/// <summary>Merging: a piece and its materials become a piece of the next rarity. The Press is its popup.</summary>
public static partial class EquipmentBridge
{
    /// <summary>True when the player owns enough material for this piece, which must be owned itself.</summary>
    public static bool EquipmentCanMerge(int equipmentId, int rarityId) => EquipmentMerge.CanMerge(equipmentId, rarityId);
    /// <summary>All stacks that this piece accepts as material.</summary>
    public static EquipmentBridgeInfo[] GetAvailableMergeMaterial(int equipmentId, int rarityId) => EquipmentMerge.GetMaterials(equipmentId, rarityId);
    /// <summary>Merges a piece and returns the new one; (-1, -1) when something is missing, and then nothing was taken.</summary>
    public static (int equipmentId, int rarityId) MergeTargetEquipment((int equipmentId, int rarityId) mergeTarget, (int equipmentId, int rarityId, int amount)[] mergeMaterials) => EquipmentMerge.Press(mergeTarget, mergeMaterials);
    /// <summary>True when there is anything for a quick merge.</summary>
    public static bool CheckCanQuickMerge() => EquipmentMerge.CheckCanQuickMerge();
    /// <summary>Merges all common, uncommon and rare pieces as far as possible, and returns what has come of it.</summary>
    public static List<(int equipmentId, int rarityId)> QuickMerge() => EquipmentMerge.QuickMerge();
}

namespace Wickward.Game;

/// <summary>What others may ask of the press.</summary>
public static partial class EquipmentBridge
{
    /// <summary>Whether there is enough of what fits, the piece itself included.</summary>
    public static bool EquipmentCanMerge(int equipmentId, int rarityId) => EquipmentMerge.CanMerge(equipmentId, rarityId);
    public static EquipmentBridgeInfo[] GetAvailableMergeMaterial(int equipmentId, int rarityId) => EquipmentMerge.GetMaterials(equipmentId, rarityId);
    /// <summary>The new piece; (-1, -1) when something is missing, and then nothing was taken.</summary>
    public static (int equipmentId, int rarityId) MergeTargetEquipment((int equipmentId, int rarityId) mergeTarget, (int equipmentId, int rarityId, int amount)[] mergeMaterials) => EquipmentMerge.Press(mergeTarget, mergeMaterials);
    public static bool CheckCanQuickMerge() => EquipmentMerge.CheckCanQuickMerge();
    public static List<(int equipmentId, int rarityId)> QuickMerge() => EquipmentMerge.QuickMerge();
}

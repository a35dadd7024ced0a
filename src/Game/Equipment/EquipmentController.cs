namespace Wickward.Game;

/// <summary>Tells of what is worn and owned.</summary>
public static class EquipmentController
{
    public static Signal updateEquipmentEvent = new(), upgradeEquipSlotEvent = new(), mergeEquipmentEvent = new(), updateAdsSlotRarityEvent = new();
}

namespace Wickward.Game;

/// <summary>Events about weapons that are worn, raised, merged or lent.</summary>
public static class EquipmentController
{
    public static Signal updateEquipmentEvent = new(), upgradeEquipSlotEvent = new(), mergeEquipmentEvent = new(), updateAdsSlotRarityEvent = new();
}

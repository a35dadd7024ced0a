namespace Wickward.Game;

/// <summary>The chests of the shop.</summary>
public sealed class ShopEquipmentInfo
{
    public ShopEquipmentItemInfo normalChestInfo = new(), premiumChestInfo = new();
}

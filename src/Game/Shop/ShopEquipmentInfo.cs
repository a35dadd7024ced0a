namespace Wickward.Game;

public sealed class ShopEquipmentInfo
{
    public ShopEquipmentItemInfo normalChestInfo = new(), premiumChestInfo = new();
}

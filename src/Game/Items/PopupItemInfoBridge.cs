namespace Wickward.Game;

/// <summary>Opens the popup about an item, over everything else that is open.</summary>
public static class PopupItemInfoBridge
{
    public static void UpdateItemInfo(PopupItemInfo info) => MainController.OpenPopup(new PopupData(info.itemInfo.IsEquipment ? PopupType.EquipmentInfo : PopupType.ResourceInfo, true, true, info));
}

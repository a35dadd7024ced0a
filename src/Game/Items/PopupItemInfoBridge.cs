namespace Wickward.Game;

/// <summary>Tells about one item, whatever it is, over everything else that is open.</summary>
public static class PopupItemInfoBridge
{
    public static void UpdateItemInfo(PopupItemInfo info) => MainController.OpenPopup(new PopupData(info.itemInfo.IsEquipment ? PopupType.EquipmentInfo : PopupType.ResourceInfo, true, true, info));
}

namespace Wickward.Game;

/// <summary>Popups take no arguments: what one shall tell about is laid down here before it opens.</summary>
public static class PopupItemInfoBridge
{
    static PopupItemInfo s_current;

    public static void UpdateItemInfo(PopupItemInfo info) => s_current = info;
    public static PopupItemInfo GetCurrentItemInfo() => s_current;
}

namespace Wickward.Game;

/// <summary>A newer version can be had: now, or when the game asks the next time.</summary>
public sealed class PopupUpdate : Component
{
    public void UpdateOnclick()
    {
        ModuleBridge.ClosePopup(PopupType.Update);
        MainController.ActiveLoading(new(true, CircleLoadingMaskType.BlackBackground, 0));
        SystemController.DoUpdate();
    }

    public void CloseOnclick()
    {
        SystemController.CancelUpdate();
        ModuleBridge.ClosePopup(PopupType.Update);
    }
}

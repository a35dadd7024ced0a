namespace Wickward.Game;

/// <summary>A newer version can be had: now, or when the game asks the next time.</summary>
public sealed class PopupUpdate : Component
{
    public void UpdateOnclick()
    {
        MainController.ClosePopup(PopupType.Update);
        MainController.ActiveLoading(new(true, CircleLoadingMaskType.BlackBackground, 0));
        SystemController.DoUpdate();
    }

    public void CloseOnclick()
    {
        SystemController.CancelUpdate();
        MainController.ClosePopup(PopupType.Update);
    }
}

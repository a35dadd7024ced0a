namespace Wickward.Game;

/// <summary>The popup that offers a newer version, now or at the next start.</summary>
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

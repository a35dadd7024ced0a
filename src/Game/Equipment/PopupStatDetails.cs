namespace Wickward.Game;

/// <summary>The popup that explains the stats in the armoury.</summary>
public sealed class PopupStatDetails : Component
{
    public void OnClickExit() => MainController.ClosePopup(PopupType.StatDetails);
}

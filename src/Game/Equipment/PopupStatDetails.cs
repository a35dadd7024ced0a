namespace Wickward.Game;

/// <summary>Tells what the numbers in the armoury mean.</summary>
public sealed class PopupStatDetails : Component
{
    public void OnClickExit() => MainController.ClosePopup(PopupType.StatDetails);
}

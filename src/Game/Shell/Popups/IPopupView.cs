namespace Wickward.Game;

/// <summary>Receives what a popup is about, before its Awake.</summary>
interface IPopupView
{
    void Receive(object? about);
}

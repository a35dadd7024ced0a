namespace Wickward.Game;

/// <summary>Gets what a popup is about, before it wakes.</summary>
interface IPopupView
{
    void Receive(object? about);
}

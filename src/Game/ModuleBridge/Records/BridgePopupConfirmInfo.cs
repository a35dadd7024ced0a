namespace Wickward.Game;

/// <summary>Texts and actions of the popup that asks a question.</summary>
public readonly record struct BridgePopupConfirmInfo(string title, string description, string confirmButtonText, string cancelButtonText, Action? confirmAction, Action? cancelAction);

namespace Wickward.Game;

public readonly record struct BridgePopupConfirmInfo(string title, string description, string confirmButtonText, string cancelButtonText, Action? confirmAction, Action? cancelAction);

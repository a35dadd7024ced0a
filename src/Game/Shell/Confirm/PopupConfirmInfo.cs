namespace Wickward.Game;

/// <summary>A question with two answers.</summary>
public readonly record struct PopupConfirmInfo(string title, string description, string confirmButtonText, string cancelButtonText, Action? confirmAction, Action? cancelAction);

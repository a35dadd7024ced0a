namespace Wickward.Game;

/// <summary>Callbacks about an advertisement: displayed, perhaps rewarded, then closed; or failed.</summary>
public readonly record struct AdShow(Action Displayed, Action Rewarded, Action Closed, Action Failed);

namespace Wickward.Game;

/// <summary>What is told about one picture: displayed, perhaps rewarded, then closed; or failed.</summary>
public readonly record struct AdShow(Action Displayed, Action Rewarded, Action Closed, Action Failed);

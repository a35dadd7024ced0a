namespace Wickward.Game;

/// <summary>How a run ended.</summary>
public enum MapCompleteGameType { Lose, Win, Exit }

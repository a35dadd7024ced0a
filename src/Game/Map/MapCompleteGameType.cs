namespace Wickward.Game;

/// <summary>Ways in which a run ends.</summary>
public enum MapCompleteGameType { Lose, Win, Exit }

namespace Wickward.Game;

/// <summary>Web pages about the game. Their addresses are settings; without one there is no button.</summary>
public enum OutsidePage { Community, Rating }

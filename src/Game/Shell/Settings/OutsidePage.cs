namespace Wickward.Game;

/// <summary>Pages outside the game. Their addresses are settings, and empty as long as there is no such page.</summary>
public enum OutsidePage { Community, Rating }

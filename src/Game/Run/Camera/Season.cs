namespace Wickward.Game;

/// <summary>Backgrounds of floors. Chapters can share one.</summary>
public enum Season { DeathBridge, Factory, Ship }

namespace Wickward.Game;

/// <summary>Backgrounds of floors, one for each chapter.</summary>
public enum Season { DeathBridge, Factory, Ship }

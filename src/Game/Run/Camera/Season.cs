namespace Wickward.Game;

public enum Season { DeathBridge, Factory, Ship }

namespace Wickward.Game;

public enum PlayMode { Normal, Boss }

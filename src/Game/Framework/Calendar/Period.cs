namespace Wickward.Game;

public enum Period { Day, Week, Month }

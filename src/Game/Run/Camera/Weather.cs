namespace Wickward.Game;

public enum Weather { None, Rain, Sunny, Storm }

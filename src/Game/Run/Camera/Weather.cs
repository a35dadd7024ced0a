namespace Wickward.Game;

/// <summary>Weather on a floor.</summary>
public enum Weather { None, Rain, Sunny, Storm }

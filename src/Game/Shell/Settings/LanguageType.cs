namespace Wickward.Game;

/// <summary>Languages of the game; saved by number.</summary>
public enum LanguageType { None = -1, English, Vietnamese }

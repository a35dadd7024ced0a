namespace Wickward.Game;

/// <summary>The languages of the game; stored by number.</summary>
public enum LanguageType { None = -1, English, Vietnamese }

namespace Wickward.Game;

/// <summary>Who is introduced, for how many seconds the name is seen, and what he says.</summary>
public readonly record struct IngameIntroduceUIInfo(string introduceContent, float introduceDuration, string words = "");

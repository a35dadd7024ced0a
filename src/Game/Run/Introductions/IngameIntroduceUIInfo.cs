namespace Wickward.Game;

/// <summary>Text of an introduction: the name, the seconds for which it is shown, and the words below it.</summary>
public readonly record struct IngameIntroduceUIInfo(string introduceContent, float introduceDuration, string words = "");

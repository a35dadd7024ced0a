namespace Wickward.Game;

/// <summary>Who is introduced, and for how many seconds the name is seen.</summary>
public readonly record struct IngameIntroduceUIInfo(string introduceContent, float introduceDuration);

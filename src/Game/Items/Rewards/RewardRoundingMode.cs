namespace Wickward.Game;

/// <summary>Ways to round a reward after its modifiers.</summary>
public enum RewardRoundingMode { Ceil, Floor, Round }

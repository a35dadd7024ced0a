namespace Wickward.Game;

/// <summary>How a reward becomes a whole number after its modifiers.</summary>
public enum RewardRoundingMode { Ceil, Floor, Round }

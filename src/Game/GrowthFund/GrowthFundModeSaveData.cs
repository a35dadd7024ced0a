namespace Wickward.Game;

/// <summary>Claimed rewards of a difficulty. A gilded row stays open for good.</summary>
public sealed class GrowthFundModeSaveData : RewardTrack;

namespace Wickward.Game;

/// <summary>What is claimed of a difficulty's shelf. A gilded row stays open for good.</summary>
public sealed class GrowthFundModeSaveData : RewardTrack;

namespace Wickward.Game;

/// <summary>What is claimed of one shelf. Once open, its gilded row stays open.</summary>
public sealed class GrowthFundModeSaveData : RewardTrack;

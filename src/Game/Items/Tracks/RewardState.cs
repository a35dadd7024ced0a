namespace Wickward.Game;

/// <summary>Steps on the way to a reward that has to be earned.</summary>
public enum RewardState { Locked, Unlock, Claimed }

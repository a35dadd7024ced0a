namespace Wickward.Game;

/// <summary>How a reward stands that has to be earned first.</summary>
public enum RewardState { Locked, Unlock, Claimed }

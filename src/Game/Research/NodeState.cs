namespace Wickward.Game;

/// <summary>Whether the next level of a node can be bought now.</summary>
public enum NodeState { Locked, NotUpgradeable, Upgradeable, MaxLevel }

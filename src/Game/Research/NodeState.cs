namespace Wickward.Game;

/// <summary>States of a node: whether its next level can be bought now.</summary>
public enum NodeState { Locked, NotUpgradeable, Upgradeable, MaxLevel }

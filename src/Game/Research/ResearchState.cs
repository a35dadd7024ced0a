namespace Wickward.Game;

/// <summary>Whether a node can be found out now.</summary>
public enum ResearchState { Locked, NotUpgradeable, Upgradeable, MaxLevel }

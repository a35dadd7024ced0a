namespace Wickward.Engine;

/// <summary>Whether a query leaves triggers out, takes them too, or finds only them.</summary>
public enum Triggers { Leave, Take, Only }

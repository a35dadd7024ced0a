namespace Wickward.Game;

/// <summary>One owned relic: which one, and which acquisition of it.</summary>
public readonly record struct RelicData(string relicDataID, string relicID);

namespace Wickward.Game;

/// <summary>The floors of one set that were drawn lately, by kind, the oldest first.</summary>
public sealed record MapSetLayoutProgressSaveData(Dictionary<int, List<int>> progresses);

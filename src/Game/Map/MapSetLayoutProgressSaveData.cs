namespace Wickward.Game;

/// <summary>Floors of a set that were drawn lately, by kind of floor, the oldest first.</summary>
public sealed record MapSetLayoutProgressSaveData(Dictionary<int, List<int>> progresses);

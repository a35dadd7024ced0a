namespace Wickward.Game;

/// <summary>A list of numbers inside another saved list or dictionary.</summary>
public sealed record NumberListSaveData(List<int> numbers);

namespace Wickward.Game;

/// <summary>Numbers as one record inside a stored list or dictionary.</summary>
public sealed record NumberListSaveData(List<int> numbers);

namespace Wickward.Game;

/// <summary>How often one kind of offer was shown and taken in this run.</summary>
public readonly record struct AdsDynamicWeightSaveData(int showCount, int collectCount);

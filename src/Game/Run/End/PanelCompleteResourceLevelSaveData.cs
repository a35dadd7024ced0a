namespace Wickward.Game;

/// <summary>Earnings of a floor.</summary>
public readonly record struct PanelCompleteResourceLevelSaveData(int gold, int soul);

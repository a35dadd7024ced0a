namespace Wickward.Game;

/// <summary>What one floor has earned.</summary>
public readonly record struct PanelCompleteResourceLevelSaveData(int gold, int soul);

namespace Wickward.Game;

/// <summary>Gold and souls that a floor has brought, for the panel at the end of a run.</summary>
public readonly record struct BridgePanelCompleteResourceLevelData(int gold, int soul);

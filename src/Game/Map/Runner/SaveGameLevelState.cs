namespace Wickward.Game;

/// <summary>Where a saved run stands: on a floor, or at the choice of the next one.</summary>
public enum SaveGameLevelState { LevelStart, ShowLevelOption }

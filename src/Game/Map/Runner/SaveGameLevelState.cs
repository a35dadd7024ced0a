namespace Wickward.Game;

/// <summary>Where a saved run stands: on a floor, or after it, choosing the next.</summary>
public enum SaveGameLevelState { LevelStart, ShowLevelOption }

namespace Wickward.Game;

/// <summary>Places of a saved run: on a floor, or at the choice of the next one.</summary>
public enum SaveGameLevelState { LevelStart, ShowLevelOption }

namespace Wickward.Game;

/// <summary>The two screens of the game.</summary>
public enum SceneType { Home, Game }

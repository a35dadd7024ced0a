namespace Wickward.Game;

public enum SceneType { Home, Game }

namespace Wickward.Game;

/// <summary>The panels of a run.</summary>
public enum GameUIPanelState { Game, MapOption }

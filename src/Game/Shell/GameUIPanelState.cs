namespace Wickward.Game;

public enum GameUIPanelState { Game, MapOption }

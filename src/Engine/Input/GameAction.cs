namespace Wickward.Engine;

/// <summary>The actions that keys and on-screen buttons can ask for.</summary>
public enum GameAction { Left, Right, Jump, Attack, Dash, Spell, Talent, Pause, Back }

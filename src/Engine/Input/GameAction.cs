namespace Wickward.Engine;

/// <summary>What a player can want.</summary>
public enum GameAction { Left, Right, Jump, Attack, Dash, Spell, Talent, Pause, Back }

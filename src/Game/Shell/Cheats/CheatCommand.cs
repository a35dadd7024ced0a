namespace Wickward.Game;

/// <summary>A word of the developers' console, and what it does with the words after it.</summary>
readonly record struct CheatCommand(string name, Action<string[]> action);

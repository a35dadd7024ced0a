namespace Wickward.Game;

/// <summary>The authored data of a feature, read once at start-up and kept for the life of the process.</summary>
public abstract class ConfigObject;

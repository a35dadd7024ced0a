namespace Wickward.Game;

/// <summary>Forks hidden in the floor, each with a will of its own.</summary>
public sealed class ObjectSpringSpikeTrap : ObjectTrapRow;

namespace Wickward.Game;

/// <summary>A solid door that only stands there; others take it away.</summary>
public sealed class ObjectIronDoor : Component;

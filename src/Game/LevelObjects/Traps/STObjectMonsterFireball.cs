namespace Wickward.Game;

/// <summary>A cinder that burns whoever touches it.</summary>
public sealed class STObjectMonsterFireball : ObjectTrapBase;

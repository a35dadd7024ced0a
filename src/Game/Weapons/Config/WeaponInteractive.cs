namespace Wickward.Game;

/// <summary>How a weapon may hold its bearer: on the spot, or in the air.</summary>
public enum WeaponInteractive { BlockMove, FreezeOnAir }

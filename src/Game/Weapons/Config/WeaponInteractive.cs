namespace Wickward.Game;

/// <summary>Hold its bearer where he stands, hold him in the air.</summary>
public enum WeaponInteractive { BlockMove, FreezeOnAir }

namespace Wickward.Game;

public enum WeaponInteractive { BlockMove, FreezeOnAir }

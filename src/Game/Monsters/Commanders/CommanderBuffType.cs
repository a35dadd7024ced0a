namespace Wickward.Game;

/// <summary>What makes a commander worse than its fellows.</summary>
public enum CommanderBuffType { None, Massive, Explosive, Flamer, Fury, Cursed, Blocker, ShieldBanner, Shredder, Vengeful, VoidTouched, Resonator }

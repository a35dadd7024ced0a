namespace Wickward.Game;

/// <summary>Kinds of commanders, each worse than its fellows in another way.</summary>
public enum CommanderBuffType { None, Massive, Explosive, Flamer, Fury, Cursed, Blocker, ShieldBanner, Shredder, Vengeful, VoidTouched, Resonator }

namespace Wickward.Game;

/// <summary>How a spell is pressed: once; once on and once off; for as long as it shall last.</summary>
public enum SpellActiveType { ClickToUse, Toggle, HoldToUse }

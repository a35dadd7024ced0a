namespace Wickward.Game;

/// <summary>Asks to move on: its stamp comes down where the hero stands, a moment after the mark.</summary>
public sealed class MonsterLightningElementalist : MonsterCaster;

namespace Wickward.Game;

/// <summary>A caster whose stamp comes down where the hero stands, a moment after the mark.</summary>
public sealed class MonsterLightningElementalist : MonsterCaster;

namespace Wickward.Game;

/// <summary>Abilities and services that research opens.</summary>
public enum ResearchUnlockFeatureType
{
    None = -1, UnlockDash, UnlockSpell, UnlockSoulTrader, UnlockDoubleJump, UnlockAirDash, UnlockTripleJump, UnlockSoulTraderSlot5,
    UnlockSoulTraderSlot6, FreeCharacterReroll2, UnlockSoulTraderSlot7, UnlockSoulTraderSlot8,
}

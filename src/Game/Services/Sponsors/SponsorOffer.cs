namespace Wickward.Game;

/// <summary>An offer in a run that costs a sponsor: picture and words for the question, and what happens when the player accepts.</summary>
public sealed record SponsorOffer(SpriteFrame? Picture, string Words, Action Watch);

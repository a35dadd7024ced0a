namespace Wickward.Game;

/// <summary>Something that hangs in the way of a run and costs a film: its picture and words, and what happens when the player wants it.</summary>
public sealed record SponsorOffer(SpriteFrame? Picture, string Words, Action Watch);

namespace Wickward.Game;

/// <summary>What the content build notes of a bundle, and what can be asked of its floor before that is there.</summary>
public sealed record BundleRow(long size, uint crc, bool isOldRoom);

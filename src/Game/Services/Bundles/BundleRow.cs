namespace Wickward.Game;

/// <summary>What the content build notes of a bundle.</summary>
public sealed record BundleRow(long size, uint crc);

namespace Wickward.Game;

/// <summary>A row in the list of bundles that the content build writes. Tells about a floor without loading it.</summary>
public sealed record BundleRow(long size, uint crc, bool isOldRoom);

namespace Wickward.Game;

/// <summary>Facts about a bundle that are known before it is loaded.</summary>
public sealed record BundleRequestOptions
{
    public string BundleName { get; init; } = "";
    public long BundleSize { get; init; }
    /// <summary>Expected checksum; 0 checks nothing.</summary>
    public uint Crc { get; init; }
    public int Timeout { get; init; }
    public int RetryCount { get; init; }
    /// <summary>Path of a copy for when the download fails; empty for none.</summary>
    public string OwnCopy { get; init; } = "";
}

namespace Wickward.Game;

/// <summary>Settings for loading bundles: the seal, and the places of those that do not come with the game.</summary>
public sealed class BundleConfigObject : ConfigObject
{
    /// <summary>Key of the seal. Bundles that were sealed for another name cannot be opened.</summary>
    public string applicationIdentifier = "";
    /// <summary>Seconds without a new byte after which a download is given up; 0 waits for ever.</summary>
    public int timeout;
    public int retryCount;
    /// <summary>Places by the beginning of bundle names; the first that fits counts. All other bundles lie in the game's own folder.</summary>
    public List<BundleAddress> locations = [];
}

namespace Wickward.Game;

/// <summary>How sealed bundles are opened, and where those lie that do not come with the game.</summary>
public sealed class BundleConfigObject : ConfigObject
{
    /// <summary>The seal is made from it: content that was sealed for another name stays shut.</summary>
    public string applicationIdentifier = "";
    /// <summary>Seconds without a single new byte after which a download is given up; 0 waits for ever.</summary>
    public int timeout;
    public int retryCount;
    /// <summary>The first that fits counts. Everything else lies in the game's own folder.</summary>
    public List<BundleAddress> locations = [];
}

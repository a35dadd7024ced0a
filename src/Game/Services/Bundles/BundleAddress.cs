namespace Wickward.Game;

/// <summary>Bundles whose names begin so lie in a folder of the web.</summary>
public sealed class BundleAddress
{
    public string nameStart = "";
    /// <summary>With its slash at the end.</summary>
    public string address = "";
}

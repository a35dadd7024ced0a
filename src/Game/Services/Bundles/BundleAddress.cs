namespace Wickward.Game;

/// <summary>Web folder for all bundles whose names begin in a certain way.</summary>
public sealed class BundleAddress
{
    public string nameStart = "";
    /// <summary>Address of the folder, with a slash at its end.</summary>
    public string address = "";
}

namespace Wickward.Game;

/// <summary>The error of a bundle that could not be loaded, with the answer to the request.</summary>
public sealed class RemoteProviderException(string message, BundleLocation location, WebRequestResult? result = null, Exception? inner = null) : Exception(message, inner)
{
    public BundleLocation Location { get; } = location;
    public WebRequestResult? WebRequestResult { get; } = result;
    public override string ToString() => WebRequestResult == null ? Message : $"{Message}\n{WebRequestResult}";
}

namespace Wickward.Game;

/// <summary>A bundle that cannot be had, and what the request for it answered.</summary>
public sealed class RemoteProviderException(string message, BundleLocation location, WebRequestResult? result = null, Exception? inner = null) : Exception(message, inner)
{
    public BundleLocation Location { get; } = location;
    public WebRequestResult? WebRequestResult { get; } = result;
    public override string ToString() => WebRequestResult == null ? Message : $"{Message}\n{WebRequestResult}";
}

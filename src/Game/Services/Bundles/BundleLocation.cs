namespace Wickward.Game;

/// <summary>Place of a bundle: a path or a web address. Without options it cannot be loaded.</summary>
public sealed record BundleLocation(string InternalId, BundleRequestOptions? Data)
{
    /// <summary>Address for the request. Files on this computer have one, too.</summary>
    public string Address => IsWeb(InternalId) || InternalId.StartsWith(WebRequest.File, StringComparison.Ordinal) ? InternalId : WebRequest.File + Path.GetFullPath(InternalId);

    public static bool IsWeb(string address) =>
        address.StartsWith("http://", StringComparison.OrdinalIgnoreCase) || address.StartsWith("https://", StringComparison.OrdinalIgnoreCase);
}

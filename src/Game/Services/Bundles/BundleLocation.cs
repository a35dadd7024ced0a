namespace Wickward.Game;

/// <summary>Where a bundle lies: a path or a web address. Without options nothing can be loaded from it.</summary>
public sealed record BundleLocation(string InternalId, BundleRequestOptions? Data)
{
    /// <summary>The address that is asked: files of this computer have one, too.</summary>
    public string Address => IsWeb(InternalId) || InternalId.StartsWith(WebRequest.File, StringComparison.Ordinal) ? InternalId : WebRequest.File + Path.GetFullPath(InternalId);

    public static bool IsWeb(string address) =>
        address.StartsWith("http://", StringComparison.OrdinalIgnoreCase) || address.StartsWith("https://", StringComparison.OrdinalIgnoreCase);
}

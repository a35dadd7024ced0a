using System.Diagnostics.CodeAnalysis;

namespace Wickward.Game;

public static class WebRequestUtilities
{
    /// <summary>True for a request that has ended without success.</summary>
    public static bool RequestHasErrors(WebRequest? request, [NotNullWhen(true)] out WebRequestResult? result)
    {
        result = request is not { IsDone: true, Result: not (WebRequestOutcome.InProgress or WebRequestOutcome.Success) } ? null : new(request);
        return result != null;
    }

    public static bool IsAssetBundleDownloaded(WebRequest operation) => operation.IsDone;
}

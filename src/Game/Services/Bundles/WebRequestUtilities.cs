using System.Diagnostics.CodeAnalysis;

namespace Wickward.Game;

public static class WebRequestUtilities
{
    /// <summary>Whoever is still on the way, or has arrived, has none.</summary>
    public static bool RequestHasErrors(WebRequest? request, [NotNullWhen(true)] out WebRequestResult? result)
    {
        result = request is not { IsDone: true, Result: not (WebRequestOutcome.InProgress or WebRequestOutcome.Success) } ? null : new(request);
        return result != null;
    }

    public static bool IsAssetBundleDownloaded(WebRequest operation) => operation.IsDone;
}

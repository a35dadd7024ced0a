namespace Wickward.Game;

/// <summary>Error and answer of a failed request.</summary>
public sealed class WebRequestResult(WebRequest request)
{
    public const string Aborted = "Request aborted";

    /// <summary>Errors after which another attempt would fail as well.</summary>
    static readonly HashSet<string> s_final =
    [
        Aborted, "Unable to write data", "Malformed URL", "Out of memory", "Encountered invalid redirect (missing Location header?)",
        "Cannot modify request at this time", "Unsupported Protocol", "Destination host has an erroneous SSL certificate",
        "Unable to load SSL Cipher for verification", "SSL CA certificate error", "Unrecognized content-encoding", "Request already transmitted",
        "Invalid HTTP Method", "Header name contains invalid characters", "Header value contains invalid characters", "Cannot override system-specified headers",
    ];

    public string Error { get; set; } = request.Error;
    public long ResponseCode { get; } = request.ResponseCode;
    public WebRequestOutcome Result { get; set; } = request.Result;
    public string Method { get; } = request.Method;
    public string Url { get; } = request.Url;

    public bool ShouldRetryDownloadError() => !s_final.Contains(Error);

    public override string ToString() =>
        $"{Result} : {Error}\n{(ResponseCode >= 1 ? $"ResponseCode : {ResponseCode}, Method : {Method}\n" : "")}url : {Url}";
}

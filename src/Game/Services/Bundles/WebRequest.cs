using System.Net;

namespace Wickward.Game;

/// <summary>A request for the bytes at a web address or in a file. Downloads run on another thread; <see cref="Advance"/> reports their end on this one.</summary>
public sealed class WebRequest(string url)
{
    public const string File = "file:///";
    const int Piece = 32 * 1024;
    static readonly HttpClient s_web = new() { Timeout = Timeout.InfiniteTimeSpan };

    readonly CancellationTokenSource m_abort = new();
    readonly ManualResetEventSlim m_arrived = new();
    long m_downloaded;
    long m_total;

    public string Url { get; } = url;
    public string Method => "GET";
    public byte[]? Data { get; set; }
    public string Error { get; private set; } = "";
    public long ResponseCode { get; private set; }
    public WebRequestOutcome Result { get; private set; }
    public bool IsDone { get; private set; }
    public long DownloadedBytes => Interlocked.Read(ref m_downloaded);
    public float Progress => IsDone ? 1 : Interlocked.Read(ref m_total) is > 0 and var total ? (float)DownloadedBytes / total : 0;

    /// <summary>Raised on the thread of the game when the request has ended.</summary>
    public event Action<WebRequest>? Completed;

    /// <summary>Begins the request. Files are read before this returns.</summary>
    public void Send()
    {
        if (Url.StartsWith(File, StringComparison.Ordinal))
        {
            ReadFile(Url[File.Length..]);
            m_arrived.Set();
            Advance();
        }
        else _ = Download();
    }

    public void Abort() => m_abort.Cancel();

    /// <summary>Blocks until the answer has come, at most for this time.</summary>
    public void Wait(int milliseconds) => m_arrived.Wait(milliseconds);

    public void Advance()
    {
        if (IsDone || !m_arrived.IsSet) return;
        IsDone = true;
        Completed?.Invoke(this);
    }

    void ReadFile(string path)
    {
        try
        {
            Data = System.IO.File.ReadAllBytes(path);
            m_downloaded = m_total = Data.Length;
            Result = WebRequestOutcome.Success;
        }
        catch (Exception e) when (e is FileNotFoundException or DirectoryNotFoundException) { (Result, Error, ResponseCode) = (WebRequestOutcome.ProtocolError, "There is no such file", (long)HttpStatusCode.NotFound); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { (Result, Error) = (WebRequestOutcome.ConnectionError, e.Message); }
    }

    async Task Download()
    {
        try
        {
            using var answer = await s_web.GetAsync(Url, HttpCompletionOption.ResponseHeadersRead, m_abort.Token).ConfigureAwait(false);
            ResponseCode = (long)answer.StatusCode;
            if (!answer.IsSuccessStatusCode)
            {
                (Result, Error) = (WebRequestOutcome.ProtocolError, $"HTTP {ResponseCode} {answer.ReasonPhrase}");
                return;
            }
            Interlocked.Exchange(ref m_total, answer.Content.Headers.ContentLength ?? 0);
            using var stream = await answer.Content.ReadAsStreamAsync(m_abort.Token).ConfigureAwait(false);
            var whole = new MemoryStream();
            var piece = new byte[Piece];
            while (await stream.ReadAsync(piece, m_abort.Token).ConfigureAwait(false) is > 0 and var count)
            {
                whole.Write(piece, 0, count);
                Interlocked.Add(ref m_downloaded, count);
            }
            Data = whole.ToArray();
            Result = WebRequestOutcome.Success;
        }
        catch (OperationCanceledException) { (Result, Error) = (WebRequestOutcome.ConnectionError, WebRequestResult.Aborted); }
        // No code awaits this task, so every error must become the answer.
        catch (Exception e) { (Result, Error) = (WebRequestOutcome.ConnectionError, e.Message); }
        finally { m_arrived.Set(); }
    }
}

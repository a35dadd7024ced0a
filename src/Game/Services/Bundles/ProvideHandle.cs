namespace Wickward.Game;

/// <summary>One load, for whoever asked for it: goes on with <see cref="Advance"/>, once a frame, or at once with <see cref="WaitForCompletion"/>.</summary>
public sealed class ProvideHandle(BundleLocation location)
{
    public BundleLocation Location { get; } = location;
    public EncryptedBundleResource? Result { get; private set; }
    public Exception? Error { get; private set; }
    public bool IsDone { get; private set; }

    internal Func<float> PercentComplete = static () => 0;
    internal Func<DownloadStatus> DownloadStatus = static () => default;
    internal Func<bool> WaitForCompletionHandler = static () => true;
    internal Action<float>? Tick;

    public float Progress => IsDone ? 1 : PercentComplete();
    public DownloadStatus GetDownloadStatus() => DownloadStatus();

    public void Advance(float seconds)
    {
        WebRequestQueue.Advance();
        if (!IsDone) Tick?.Invoke(seconds);
    }

    /// <summary>Blocks until it is there or has failed for good.</summary>
    public void WaitForCompletion()
    {
        while (!IsDone && !WaitForCompletionHandler()) { }
    }

    internal void Complete(EncryptedBundleResource? result, Exception? error) => (Result, Error, IsDone) = (result, error, true);
}

namespace Wickward.Game;

/// <summary>A load for the one who asked for it. Call <see cref="Advance"/> each frame, or <see cref="WaitForCompletion"/> to block.</summary>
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

    /// <summary>Blocks until the bundle is loaded or has failed for good.</summary>
    public void WaitForCompletion()
    {
        while (!IsDone && !WaitForCompletionHandler()) { }
    }

    internal void Complete(EncryptedBundleResource? result, Exception? error) => (Result, Error, IsDone) = (result, error, true);
}

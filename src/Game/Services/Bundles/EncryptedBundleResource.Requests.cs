namespace Wickward.Game;

/// <summary>Fetching the bytes of a bundle, with timeouts and new attempts.</summary>
public sealed partial class EncryptedBundleResource
{
    /// <summary>Frames without new bytes that a timeout needs at least, as a single long frame says nothing about the connection.</summary>
    const int LeastStillFrames = 5;

    WebRequestQueueOperation? m_WebRequestQueueOperation;
    WebRequest? m_RequestOperation;
    int m_Retries;
    long m_LastDownloadedByteCount;
    float m_TimeoutTimer;
    int m_TimeoutOverFrames;

    bool HasTimedOut => m_Options?.Timeout > 0 && m_TimeoutTimer >= m_Options.Timeout && m_TimeoutOverFrames > LeastStillFrames;

    void BeginOperation()
    {
        (m_LastDownloadedByteCount, m_TimeoutTimer, m_TimeoutOverFrames, m_RequestOperation) = (0, 0, 0, null);
        if (m_Options == null)
        {
            Fail($"Invalid path in AssetBundleProvider: '{m_ProvideHandle.Location.InternalId}'.", null);
            return;
        }
        m_ProvideHandle.Tick = m_Options.Timeout > 0 ? OnTick : null;
        m_WebRequestQueueOperation = WebRequestQueue.QueueRequest(new(m_ProvideHandle.Location.Address));
        if (m_WebRequestQueueOperation.Result is { } sent) Follow(sent);
        else m_WebRequestQueueOperation.OnComplete += Follow;
    }

    void Follow(WebRequest request)
    {
        m_RequestOperation = request;
        if (request.IsDone) OnCompleted(request);
        else request.Completed += OnCompleted;
    }

    void OnTick(float seconds)
    {
        if (m_RequestOperation is not { IsDone: false } request) return;
        if (request.DownloadedBytes == m_LastDownloadedByteCount)
        {
            m_TimeoutTimer += seconds;
            if (HasTimedOut) request.Abort();
            m_TimeoutOverFrames++;
        }
        else (m_LastDownloadedByteCount, m_TimeoutTimer, m_TimeoutOverFrames) = (request.DownloadedBytes, 0, 0);
    }

    /// <summary>Ends a request. Only a bundle that can be opened counts as success, as servers also answer with pages.</summary>
    void OnCompleted(WebRequest request)
    {
        if (!WebRequestUtilities.RequestHasErrors(request, out var result))
        {
            (m_bundleUrl, m_downloadHandler, request.Data) = (request.Url, request.Data, null);
            if (GetAssetBundle() != null)
            {
                m_ProvideHandle.Complete(this, null);
                return;
            }
            result = new(request) { Result = WebRequestOutcome.DataProcessingError, Error = "The bundle is damaged" };
        }
        else if (HasTimedOut) result.Error = "Request timeout";
        if (m_Retries < m_Options!.RetryCount && result.ShouldRetryDownloadError())
        {
            Log.Info($"Web request failed, retrying ({m_Retries}/{m_Options.RetryCount})...\n{result}");
            m_Retries++;
            BeginOperation();
        }
        else if (TakeOwnCopy(request.Url)) m_ProvideHandle.Complete(this, null);
        else Fail($"Unable to load asset bundle from : {request.Url}", result);
    }

    /// <summary>Opens the copy that lies beside the game, under the address that did not answer.</summary>
    bool TakeOwnCopy(string address)
    {
        if (m_Options!.OwnCopy == "") return false;
        (m_bundleUrl, m_downloadHandler) = (address, File.ReadAllBytes(m_Options.OwnCopy));
        return GetAssetBundle() != null;
    }

    void Fail(string message, WebRequestResult? result) => m_ProvideHandle.Complete(null, new RemoteProviderException(message, m_ProvideHandle.Location, result));

    /// <summary>Waits a moment for a caller that blocks until the bundle is there.</summary>
    bool WaitForCompletionHandler()
    {
        if (m_WebRequestQueueOperation == null) return false;
        WebRequestQueue.WaitForRequestToBeActive(m_WebRequestQueueOperation, 1);
        m_RequestOperation?.Wait(1);
        WebRequestQueue.Advance();
        return m_ProvideHandle.IsDone;
    }
}

namespace Wickward.Game;

/// <summary>Limits how many requests run at once; the others wait in their order.</summary>
public static class WebRequestQueue
{
    static int s_MaxRequest = 500;
    static readonly Queue<WebRequestQueueOperation> s_QueuedOperations = [];
    static readonly List<WebRequest> s_ActiveRequests = [];

    public static WebRequestQueueOperation QueueRequest(WebRequest request)
    {
        var operation = new WebRequestQueueOperation(request);
        if (s_ActiveRequests.Count < s_MaxRequest) Send(operation);
        else s_QueuedOperations.Enqueue(operation);
        return operation;
    }

    /// <summary>Blocks until this request has been sent.</summary>
    public static void WaitForRequestToBeActive(WebRequestQueueOperation operation, int millisecondsTimeout)
    {
        while (!operation.IsDone)
        {
            if (s_ActiveRequests.Count > 0) s_ActiveRequests[0].Wait(millisecondsTimeout);
            Advance();
        }
    }

    public static void SetMaxConcurrentRequests(int maxRequests)
    {
        if (maxRequests < 1) throw new ArgumentException("MaxRequests must be 1 or greater.", nameof(maxRequests));
        s_MaxRequest = maxRequests;
    }

    /// <summary>Reports requests that have ended since the last call, on the thread of the caller.</summary>
    public static void Advance()
    {
        for (var i = s_ActiveRequests.Count - 1; i >= 0; i--)
            if (i < s_ActiveRequests.Count) s_ActiveRequests[i].Advance();
    }

    static void Send(WebRequestQueueOperation operation)
    {
        var request = operation.m_WebRequest;
        s_ActiveRequests.Add(request);
        request.Completed += OnEnd;
        request.Send();
        operation.Complete(request);
    }

    static void OnEnd(WebRequest request)
    {
        s_ActiveRequests.Remove(request);
        if (s_QueuedOperations.TryDequeue(out var next)) Send(next);
    }
}

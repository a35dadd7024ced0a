namespace Wickward.Game;

/// <summary>A request in the queue.</summary>
public sealed class WebRequestQueueOperation(WebRequest request)
{
    bool m_completed;

    public WebRequest m_WebRequest { get; } = request;
    /// <summary>The request, once it has been sent.</summary>
    public WebRequest? Result { get; private set; }
    public Action<WebRequest>? OnComplete { get; set; }
    public bool IsDone => m_completed || Result != null;

    internal void Complete(WebRequest sent)
    {
        (m_completed, Result) = (true, sent);
        OnComplete?.Invoke(sent);
    }
}

namespace Wickward.Game;

/// <summary>A red dot: the news that light it, and the views that show it.</summary>
public sealed class NotificationEmitGroup(IEnumerable<string> receiverKeys)
{
    readonly Dictionary<int, Action<bool>?> m_emitCallbacks = [];
    readonly List<string> m_receiverKeys = [.. receiverKeys];
    int m_indexCounter;

    public string[] Receivers => [.. m_receiverKeys];

    public int Register(Action<bool>? callback)
    {
        m_emitCallbacks.Add(m_indexCounter, callback);
        return m_indexCounter++;
    }

    public void UnRegister(int id) => m_emitCallbacks.Remove(id);

    public void Emit(bool state)
    {
        // A copy, as views may come or go while they hear this.
        foreach (var callback in m_emitCallbacks.Values.ToArray()) callback.Raise(state);
    }
}

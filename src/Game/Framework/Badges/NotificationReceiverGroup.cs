namespace Wickward.Game;

/// <summary>A piece of news, on or off, and the dots that it lights.</summary>
public sealed class NotificationReceiverGroup(Action<string> updateCallback)
{
    readonly List<string> m_targetEmitGroup = [];
    readonly Action<string> m_updateCallback = updateCallback;
    bool m_receiverState;

    public bool State
    {
        get => m_receiverState;
        set
        {
            if (m_receiverState == value) return;
            m_receiverState = value;
            foreach (var emitter in m_targetEmitGroup) m_updateCallback(emitter);
        }
    }

    public void AddTarget(string emitterKey) => m_targetEmitGroup.Add(emitterKey);
}

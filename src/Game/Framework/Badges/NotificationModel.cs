namespace Wickward.Game;

/// <summary>All news and all dots. A dot is lit while any of its news is on. Nothing of this is saved.</summary>
public sealed class NotificationModel
{
    public readonly NotificationConfig config;
    readonly Dictionary<string, NotificationReceiverGroup> m_receiverDict = [];
    readonly Dictionary<string, NotificationEmitGroup> m_emitterDict = [];

    public NotificationModel(NotificationConfig config)
    {
        this.config = config;
        foreach (var (inputs, output) in config.GetNotificationGroups())
        {
            foreach (var input in inputs)
            {
                if (!m_receiverDict.TryGetValue(input, out var receiver)) m_receiverDict[input] = receiver = new(OnReceiverStateUpdate);
                receiver.AddTarget(output);
            }
            if (!m_emitterDict.TryAdd(output, new(inputs))) Log.Error($"two badges are called '{output}'");
        }
    }

    public void UpdateReceiver(string receiverKey, bool newState)
    {
        if (m_receiverDict.TryGetValue(receiverKey, out var receiver)) receiver.State = newState;
        else Log.ErrorOnce($"no badge listens to '{receiverKey}'{Spelling.Hint(receiverKey, m_receiverDict.Keys)}");
    }

    public int Register(string emitterKey, Action<bool> callback) => Emitter(emitterKey)?.Register(callback) ?? -1;
    public void UnRegister(string emitterKey, int emitterId) => Emitter(emitterKey)?.UnRegister(emitterId);

    public void OnReceiverStateUpdate(string emitterKey)
    {
        if (Emitter(emitterKey) is not { } emitter) return;
        var state = false;
        foreach (var receiver in emitter.Receivers) state |= m_receiverDict[receiver].State;
        emitter.Emit(state);
    }

    NotificationEmitGroup? Emitter(string key)
    {
        if (m_emitterDict.TryGetValue(key, out var emitter)) return emitter;
        Log.ErrorOnce($"there is no badge '{key}'{Spelling.Hint(key, m_emitterDict.Keys)}");
        return null;
    }
}

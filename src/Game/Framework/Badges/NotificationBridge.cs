namespace Wickward.Game;

/// <summary>Red dots on buttons and tabs. Features report their news by key, and views show the dots that follow from them.</summary>
public static class NotificationBridge
{
    static NotificationModel m_model = new(new());

    public static void Init(NotificationConfig config) => m_model = new(config);
    /// <summary>Reports whether there is news under this key. NotificationConfig says which dots it lights.</summary>
    public static void UpdateReceiver(string receiverKey, bool newState) => m_model.UpdateReceiver(receiverKey, newState);
    /// <summary>Calls back whenever this dot changes. Returns the number for <see cref="UnRegisterEmitter"/>.</summary>
    public static int RegisterEmitter(string emitterKey, Action<bool> emitterCallback) => m_model.Register(emitterKey, emitterCallback);
    /// <summary>Calls all listeners of a dot with its present state, also when nothing has changed.</summary>
    public static void ActivateEmitter(string emitterKey) => m_model.OnReceiverStateUpdate(emitterKey);
    public static void UnRegisterEmitter(string emitterKey, int emitterId) => m_model.UnRegister(emitterKey, emitterId);
}

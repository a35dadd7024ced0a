namespace Wickward.Game;

/// <summary>The red dots on buttons and tabs: features report their news here, views listen to the dot that they show.</summary>
public static class NotificationBridge
{
    static NotificationModel m_model = new(new());

    public static void Init(NotificationConfig config) => m_model = new(config);
    public static void UpdateReceiver(string receiverKey, bool newState) => m_model.UpdateReceiver(receiverKey, newState);
    public static int RegisterEmitter(string emitterKey, Action<bool> emitterCallback) => m_model.Register(emitterKey, emitterCallback);
    /// <summary>Tells all listeners of a dot how it stands, also when nothing has changed.</summary>
    public static void ActivateEmitter(string emitterKey) => m_model.OnReceiverStateUpdate(emitterKey);
    public static void UnRegisterEmitter(string emitterKey, int emitterId) => m_model.UnRegister(emitterKey, emitterId);
}

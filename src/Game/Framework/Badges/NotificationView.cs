namespace Wickward.Game;

/// <summary>A red dot on a button or tab.</summary>
public sealed class NotificationView : Component
{
    UiImage m_renderer = null!;
    string m_emitterKey = "";
    int m_emitterId = -1;

    protected override void Awake()
    {
        ToggleNotification(false);
        if (m_emitterKey != "") SetEmitterKey(m_emitterKey);
    }

    /// <summary>Connects a dot that code has made to its key. Call once for each dot.</summary>
    public void SetEmitterKey(string emitterKey)
    {
        m_emitterKey = emitterKey;
        m_emitterId = NotificationBridge.RegisterEmitter(emitterKey, ToggleNotification);
        NotificationBridge.ActivateEmitter(emitterKey);
    }

    public void ToggleNotification(bool active)
    {
        // A dot that lights up while its panel is open jumps, so that it is noticed.
        if (active && !m_renderer.Enabled && Object.ActiveInTree)
        {
            Tweens.Kill(Object, complete: true);
            Object.PunchScale(new(0.35f), 0.35f, 2).SetUnscaled();
        }
        m_renderer.Enabled = active;
    }

    protected override void OnDestroy()
    {
        if (m_emitterId >= 0) NotificationBridge.UnRegisterEmitter(m_emitterKey, m_emitterId);
    }
}

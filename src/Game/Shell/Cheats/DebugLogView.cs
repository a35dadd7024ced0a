namespace Wickward.Game;

/// <summary>Shows the last lines of the log on the screen.</summary>
public sealed class DebugLogView : Component
{
    const int Lines = 16;

    SceneObject m_debugLogView = null!;
    UiText m_text = null!;
    readonly List<string> m_lines = [];
    Action<string>? m_write;

    protected override void Awake() => MainController.showConsoleLogEvent += ToggleDebugLog;

    protected override void OnDestroy() => Listen(false);

    void ToggleDebugLog()
    {
        m_debugLogView.SetActive(!m_debugLogView.ActiveSelf);
        Listen(m_debugLogView.ActiveSelf);
    }

    void Listen(bool on)
    {
        if (on == (m_write != null)) return;
        if (on)
        {
            m_write = Log.Write;
            Log.Write = Show;
        }
        else
        {
            Log.Write = m_write!;
            m_write = null;
        }
    }

    void Show(string line)
    {
        m_write!(line);
        m_lines.Add(line);
        if (m_lines.Count > Lines) m_lines.RemoveAt(0);
        m_text.Text = string.Join('\n', m_lines).Replace('<', '‹');
    }
}

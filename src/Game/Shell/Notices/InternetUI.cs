using System.Collections;

namespace Wickward.Game;

/// <summary>
/// Tells a player who is offline about it, if the settings from afar ask for that after so many runs; by themselves they never do. The
/// notice can be put away, and comes back only after the connection was there again.
/// </summary>
public sealed class InternetUI : Component
{
    const float Every = 5;

    SceneObject m_panel = null!;
    [Live] bool m_seen;

    static int m_levelShowNoInternet => RemoteConfig.GetValue<int>("SHOW_NO_INTERNET") is > 0 and var runs ? runs : int.MaxValue;

    protected override void Start() => StartRoutine(ICheck());

    IEnumerator ICheck()
    {
        while (true)
        {
            if (PanelCompleteBridge.GetShowPanelCompleteCount() >= m_levelShowNoInternet && MainModel.readyToCheckInternet)
            {
                if (Platform.Network.IsReachable)
                {
                    m_seen = false;
                    Hide();
                }
                else if (!m_seen) Show();
            }
            yield return Wait.RealSeconds(Every);
        }
    }

    void Show()
    {
        m_seen = true;
        m_panel.SetActive(true);
    }

    /// <summary>Also the close button.</summary>
    public void Hide() => m_panel.SetActive(false);
}

using System.Collections;

namespace Wickward.Game;

/// <summary>
/// Tells offline players that they are, if the remote settings ask for it; the shipped ones do not. After it was closed, the notice comes
/// back only when a connection was lost again.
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

    /// <summary>Hides the notice; the close button calls this, too.</summary>
    public void Hide() => m_panel.SetActive(false);
}

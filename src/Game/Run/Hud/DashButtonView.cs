namespace Wickward.Game;

/// <summary>Darkens the dash button until the hero can dash again.</summary>
public sealed class DashButtonView : Component
{
    UiImage m_wait = null!;
    RLPlayerController? m_player;

    protected override void Update()
    {
        if (!m_player.IsAlive()) m_player = RLPlayerController.Current;
        var wait = m_player?.DashWait ?? 0;
        m_wait.Fill = wait;
        m_wait.Object.SetActive(wait > 0);
    }
}

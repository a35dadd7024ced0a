namespace Wickward.Game;

/// <summary>From here on the boss knows that somebody has come.</summary>
public sealed class BossVisibleRange : Component
{
    [Live] bool m_stop;

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_stop || !other.IsHero()) return;
        m_stop = true;
        GameController.BossAppear();
    }
}

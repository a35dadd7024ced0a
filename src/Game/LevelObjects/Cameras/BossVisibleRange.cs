namespace Wickward.Game;

/// <summary>A zone in which the boss notices the hero.</summary>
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

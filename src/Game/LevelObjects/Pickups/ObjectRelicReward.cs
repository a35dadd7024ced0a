namespace Wickward.Game;

/// <summary>A parcel that nobody fetched: whoever takes it chooses a relic.</summary>
public sealed class ObjectRelicReward : Component
{
    string m_audioCollect = "loot-orb";
    [Live] bool m_activated;

    protected override void OnTriggerEnter(Collider other) => OnPlayerCollect(other);

    public void OnPlayerCollect(Collider other)
    {
        if (m_activated || !other.IsHero() || !LevelObjectTools.HeroPlays) return;
        m_activated = true;
        SoundManager.PlaySound(m_audioCollect);
        MainController.OpenPopup(PopupType.RelicSelection);
        Scene.Destroy(Object);
    }
}

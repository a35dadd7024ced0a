namespace Wickward.Game;

/// <summary>Presents a kind of relic when it is found for the first time ever.</summary>
public sealed class PopupRelicFound : PopupView<Relic>
{
    const float TurnTime = 24;

    SceneObject m_relicGlow = null!, m_cursedGlow = null!;
    UiText m_tagText = null!, m_relicName = null!, m_relicDescription = null!;
    UiImage m_relicIcon = null!;
    string m_introAudioClip = "loot-relic", m_cursedAudioClip = "loot-cursed";

    protected override void Start()
    {
        var cursed = About.rarity == RelicRarity.Cursed;
        m_relicGlow.SetActive(!cursed);
        m_cursedGlow.SetActive(cursed);
        (cursed ? m_cursedGlow : m_relicGlow).RotateBy(-360, TurnTime).SetEase(Ease.Linear).SetLoops(-1).SetUnscaled();
        m_tagText.Text = Texts.Get(cursed ? "relic-found-cursed" : "relic-found");
        (m_relicName.Text, m_relicDescription.Text, m_relicIcon.Sprite) = (About.relicName, About.description, About.icon);
        SoundManager.PlaySound(cursed ? m_cursedAudioClip : m_introAudioClip);
    }

    public void Hide() => MainController.ClosePopup(PopupType.RelicFound);
}

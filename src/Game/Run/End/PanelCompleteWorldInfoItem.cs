namespace Wickward.Game;

/// <summary>A world at an end of the way, uncovered while the way reaches it.</summary>
public sealed class PanelCompleteWorldInfoItem : Component
{
    UiText m_worldLevelText = null!;
    UiImage m_worldIcon = null!, m_frame = null!;
    UiImage m_cover = null!;
    /// <summary>Everything but the name, and the rays around it.</summary>
    SceneObject m_worldIconTransform = null!, m_worldIconOutlineImage = null!;
    /// <summary>Sparks when the world opens, and those that rise from it afterwards.</summary>
    ParticleRenderer m_worldUnlockEffect = null!, m_worldUnlockLoopingEffect = null!;

    public void Init(string name, SpriteFrame? icon)
    {
        m_worldLevelText.Text = name;
        if (icon != null) m_worldIcon.Sprite = icon;
        m_worldIconOutlineImage.SetActive(false);
    }

    public void Uncover(float share) => m_cover.Fill = Math.Clamp(1 - share, 0, 1);

    public void Reveal(bool celebrate)
    {
        m_frame.Sprite = Pictures.Get("run-end/world_reached");
        Uncover(1);
        m_worldLevelText.Color = Palette.Get("ash");
        if (!celebrate) return;
        SoundManager.PlaySound("ui-reward");
        m_worldIconOutlineImage.SetActive(true);
        m_worldIconOutlineImage.LocalRotation = -3;
        m_worldIconOutlineImage.Rotate(3, 0.5f).SetLoops(-1, LoopKind.Yoyo).SetUnscaled();
        Tweens.Sequence().Append(m_worldIconTransform.Scale(1.2f, 0.15f)).Append(m_worldIconTransform.Scale(0.8f, 0.3f)).Append(m_worldIconTransform.Scale(1, 0.2f)).AsTween.SetUnscaled();
        m_worldUnlockEffect.Play();
        m_worldUnlockLoopingEffect.Play();
    }
}

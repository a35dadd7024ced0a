namespace Wickward.Game;

/// <summary>A world at an end of the road: covered until the run has reached it.</summary>
public sealed class PanelCompleteWorldInfoItem : Component
{
    UiText m_worldLevelText = null!;
    UiImage m_worldIcon = null!, m_frame = null!;
    SceneObject m_cover = null!, m_worldIconOutlineImage = null!;

    public void Init(string name, SpriteFrame? icon)
    {
        m_worldLevelText.Text = name;
        if (icon != null) m_worldIcon.Sprite = icon;
        m_worldIconOutlineImage.SetActive(false);
    }

    public void Reveal(bool celebrate)
    {
        m_frame.Sprite = Pictures.Get("run-end/world_reached");
        m_cover.SetActive(false);
        m_worldLevelText.Color = Palette.Get("ash");
        if (!celebrate) return;
        SoundManager.PlaySound("ui-reward");
        m_worldIconOutlineImage.SetActive(true);
        m_worldIconOutlineImage.LocalRotation = -3;
        m_worldIconOutlineImage.Rotate(3, 0.5f).SetLoops(-1, LoopKind.Yoyo).SetUnscaled();
        Object.PunchScale(new(0.25f), 0.5f, 5).SetUnscaled();
    }
}

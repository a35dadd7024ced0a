namespace Wickward.Game;

/// <summary>The name of who is introduced.</summary>
public sealed class IngameIntroduceUIView : Component
{
    UiText m_introduceText = null!;
    TitleBanner m_banner = null!;

    protected override void Awake() => IngameIntroduceController.doIntroduceUIEvent += OnIntroduce;

    void OnIntroduce(IngameIntroduceUIInfo info)
    {
        m_introduceText.Text = info.introduceContent;
        m_banner.Show(0, info.introduceDuration);
    }
}

namespace Wickward.Game;

/// <summary>Shows name and words of an introduction until the rest of the screen comes back.</summary>
public sealed class IngameIntroduceUIView : Component
{
    UiText m_introduceText = null!, m_words = null!;
    TitleBanner m_banner = null!;

    protected override void Awake()
    {
        IngameIntroduceController.doIntroduceUIEvent += OnIntroduce;
        IngameIntroduceController.setActiveUIEvent += OnActiveUI;
    }

    void OnActiveUI(bool active)
    {
        if (active) m_banner.Leave();
    }

    void OnIntroduce(IngameIntroduceUIInfo info)
    {
        (m_introduceText.Text, m_words.Text) = (info.introduceContent, info.words);
        m_banner.Show(0, info.introduceDuration);
    }
}

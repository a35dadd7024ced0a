using System.Collections;

namespace Wickward.Game;

/// <summary>
/// Tells on every floor where the hero has arrived, with a short pulse of light behind the words. A run that was broken off at the
/// choice of the next floor goes on there.
/// </summary>
public sealed class MapLevelPreviewView : Component
{
    float m_normalDelayPlayAnimation = 0.3f, m_firstLevelDelayPlayAnimation = 0.75f, m_inDuration = 0.2f, m_outDuration = 0.3f, m_idleDuration = 1.75f, m_scaleOutValue = 0.8f;
    float m_brightDelayDuration = 0.2f, m_brightInDuration = 0.6f, m_brightOutDuration = 0.75f;
    UiText m_stageText = null!, m_levelProgressText = null!;
    UiGroup m_contentCanvasGroup = null!;
    UiImage m_bgBrightImage = null!;

    protected override void Awake()
    {
        GameController.levelLoadedEvent += OnLevelLoaded;
        MainController.openGamePanelEvent += OnOpenGamePanel;
        m_contentCanvasGroup.Object.SetActive(false);
    }

    void OnLevelLoaded()
    {
        StopAllRoutines();
        if (MapSaveGameModel.m_isStartFromSaveGame && MapSaveGameModel.m_saveGameLevelState == SaveGameLevelState.ShowLevelOption) ModuleBridge.OpenMapOptionPanel();
        else StartRoutine(IDoContentAnimation());
    }

    void OnOpenGamePanel(GameUIPanelState state)
    {
        if (state == GameUIPanelState.Game) return;
        StopAllRoutines();
        m_contentCanvasGroup.Object.SetActive(false);
    }

    IEnumerator IDoContentAnimation()
    {
        m_stageText.Text = Texts.Get($"home-stage-{ModuleBridge.worldIndex}");
        m_levelProgressText.Text = Texts.Get("floor-of", ModuleBridge.worldLevelIndex + 1, MapWorldModel.GetBossLevelIndex() + 1);
        yield return Wait.Seconds(ModuleBridge.worldLevelIndex == 0 ? m_firstLevelDelayPlayAnimation : m_normalDelayPlayAnimation);
        var content = m_contentCanvasGroup.Object;
        Tweens.Kill(content);
        Tweens.Kill(m_contentCanvasGroup);
        Tweens.Kill(m_bgBrightImage);
        content.SetActive(true);
        content.LocalScale = new(m_scaleOutValue);
        content.Scale(1, m_inDuration);
        m_contentCanvasGroup.Alpha = 0;
        m_contentCanvasGroup.Fade(1, m_inDuration);
        var dark = m_bgBrightImage.Color.WithAlpha(0);
        m_bgBrightImage.Color = dark;
        m_bgBrightImage.Fade(0.5f, m_brightInDuration).SetDelay(m_brightDelayDuration).OnComplete(() => m_bgBrightImage.Fade(0, m_brightOutDuration));
        yield return Wait.Seconds(m_inDuration + m_idleDuration);
        content.Scale(m_scaleOutValue, m_outDuration);
        m_contentCanvasGroup.Fade(0, m_outDuration);
        yield return Wait.Seconds(m_outDuration);
        content.SetActive(false);
    }
}

namespace Wickward.Game;

/// <summary>Shows on each new floor where the hero is. A run that was left at the choice of the next floor continues with this choice.</summary>
public sealed class MapLevelPreviewView : Component
{
    float m_normalDelayPlayAnimation = 0.3f, m_firstLevelDelayPlayAnimation = 0.75f, m_duration = 2.25f;
    UiText m_stageText = null!, m_levelProgressText = null!;
    TitleBanner m_banner = null!;

    protected override void Awake()
    {
        GameController.levelLoadedEvent += OnLevelLoaded;
        MainController.openGamePanelEvent += OnOpenGamePanel;
    }

    void OnLevelLoaded()
    {
        if (MapSaveGameModel.m_isStartFromSaveGame && MapSaveGameModel.m_saveGameLevelState == SaveGameLevelState.ShowLevelOption)
        {
            MainController.OpenGamePanel(GameUIPanelState.MapOption);
            return;
        }
        var floor = MapBridge.worldLevelIndex;
        m_stageText.Text = Texts.Get($"home-stage-{MapBridge.worldIndex}");
        m_levelProgressText.Text = Texts.Get("floor-of", floor + 1, MapWorldModel.GetBossLevelIndex() + 1);
        m_banner.Show(floor == 0 ? m_firstLevelDelayPlayAnimation : m_normalDelayPlayAnimation, m_duration);
    }

    void OnOpenGamePanel(GameUIPanelState state)
    {
        if (state != GameUIPanelState.Game) m_banner.Hide();
    }
}

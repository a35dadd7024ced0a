namespace Wickward.Game;

/// <summary>Chooses the music: home, the world that is played, its bosses.</summary>
public sealed class BackgroundMusicPlayer : Component
{
    const int Home = -1;

    [Live] int m_currentBackgroundTrackIndex = Home;
    [Live] bool m_isUseCustomBossSound;
    static GameConfigObject Config => GameAssetManager.api.gameConfig;

    protected override void Awake()
    {
        GameController.levelLoadedEvent += OnLevelLoaded;
        GameController.bossAppearEvent += OnBossAppear;
        GameController.bossDefeatedEvent += OnBossDefeated;
        GameController.bossAppearMusicCustomEvent += OnBossAppearCustom;
        GameController.bossDefeatedMusicCustomEvent += OnBossDefeatedCustom;
        MainController.openSceneEvent += OnOpenScene;
        MainController.openSceneRoutineEvent += OnOpenScene;
    }

    void OnLevelLoaded()
    {
        if (!m_isUseCustomBossSound && m_currentBackgroundTrackIndex == ModuleBridge.worldIndex) return;
        m_isUseCustomBossSound = false;
        m_currentBackgroundTrackIndex = ModuleBridge.worldIndex;
        Play(Config.GetBackgroundMusic(ModuleBridge.worldIndex), Config.EnterGameTransition);
    }

    void OnOpenScene(SceneType scene)
    {
        if (scene != SceneType.Home) return;
        m_currentBackgroundTrackIndex = Home;
        Play(Config.homeMusic, Config.ExitGameTransition);
    }

    void OnBossAppear() => Play(Config.bossMusic, Config.BossStartTransition);
    void OnBossDefeated() => Play(Config.GetBackgroundMusic(ModuleBridge.worldIndex), Config.BossEndTransition);

    void OnBossAppearCustom(BackgroundMusicInfo music)
    {
        m_isUseCustomBossSound = true;
        Play(music.clip, music.transitionInfo);
    }

    void OnBossDefeatedCustom(BackgroundMusicInfo music) => Play(Config.GetBackgroundMusic(ModuleBridge.worldIndex), music.transitionInfo);

    static void Play(string clip, (float fadeOut, float fadeIn) transition) => Music.Play(clip, transition.fadeOut, transition.fadeIn);
}

namespace Wickward.Game;

/// <summary>Chooses the music: home, the floor that is played, its bosses. A piece that plays already goes on.</summary>
public sealed class BackgroundMusicPlayer : Component
{
    static GameConfigObject Config => GameAssetManager.api.gameConfig;
    /// <summary>Shops, offices and the like have their own; the others share that of their world.</summary>
    static string FloorMusic => Scene.First<FloorView>()?.File.Music ?? Config.GetBackgroundMusic(ModuleBridge.worldIndex);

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

    void OnLevelLoaded() => Play(FloorMusic, Config.EnterGameTransition);

    void OnOpenScene(SceneType scene)
    {
        if (scene == SceneType.Home) Play(Config.homeMusic, Config.ExitGameTransition);
    }

    void OnBossAppear() => Play(Config.bossMusic, Config.BossStartTransition);
    void OnBossDefeated() => Play(FloorMusic, Config.BossEndTransition);
    void OnBossAppearCustom(BackgroundMusicInfo music) => Play(music.clip, music.transitionInfo);
    void OnBossDefeatedCustom(BackgroundMusicInfo music) => Play(FloorMusic, music.transitionInfo);

    static void Play(string clip, (float fadeOut, float fadeIn) transition) => Music.Play(clip, transition.fadeOut, transition.fadeIn);
}

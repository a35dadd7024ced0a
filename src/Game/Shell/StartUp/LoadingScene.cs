using System.Collections;

namespace Wickward.Game;

/// <summary>The loading screen: a lamp that grows brighter with the bar. The services start here, one per frame, while the features load their data.</summary>
public sealed class LoadingScene : Component
{
    UiImage m_process = null!;
    SoftLight m_lamp = null!;
    UiText m_hint = null!;
    SceneObject m_error = null!;
    UiText m_errorTitle = null!, m_errorText = null!;
    Button m_quit = null!;

    Tween? m_tweener;
    Color m_light;
    bool m_resourceComplete;

    protected override void Awake()
    {
        MainController.LoadConfig("");
        GameAssetManager.completeEvent += OnLoadResourceComplete;
        GameAssetManager.missingEvent += OnMissing;
        // Stays until another screen covers or replaces it.
        MainController.openSceneEvent += OnNextScreen;
        MainController.openSceneRoutineEvent += OnNextScreen;
        m_quit.Clicked += GameHost.Quit;

        m_light = m_lamp.Color;
        var hints = 0;
        while (Texts.Has($"loading-hint-{hints + 1}")) hints++;
        m_hint.Text = Texts.Get($"loading-hint-{Chance.Range(1, hints + 1)}");
        m_process.Fill = 0;
        DoProgress(0.85f, 3, () => DoProgress(1, 15, null));
        CheckConsent();
        StartRoutine(IComplete());
        MainModel.isTablet = (int)UiCanvas.Size.X / (int)UiCanvas.Size.Y < 2;
        TrackingManager.Log("LOADING_START");
    }

    protected override void Update() => m_lamp.Color = m_light.WithAlpha(m_light.A * (0.35f + 0.65f * m_process.Fill));

    public void DoProgress(float target, float time, Action? onComplete)
    {
        m_tweener?.Kill();
        m_tweener = m_process.Fill(target, time).SetEase(Ease.Linear).OnComplete(() => onComplete?.Invoke());
    }

    /// <summary>Asks whether sponsors are allowed. The bar stands still meanwhile.</summary>
    static void CheckConsent()
    {
        var pause = TimeScaleArbiter.Pause();
        Platform.Consent.Ask((canRequestAds, error) =>
        {
            if (error != null) Log.Error($"consent: {error}");
            SystemVariable.gdprConsent = canRequestAds;
            if (canRequestAds) SystemController.InitAppOpen();
            TimeScaleArbiter.UnPause(pause);
        });
    }

    IEnumerator IComplete()
    {
        yield return Wait.EndOfFrame;
        SystemController.InitBundle();
        yield return Wait.EndOfFrame;
        SystemController.InitAnalytics();
        yield return Wait.EndOfFrame;
        SystemController.InitAttribution();
        yield return Wait.EndOfFrame;
        SystemController.InitAds();
        yield return Wait.EndOfFrame;
        NotificationManager.GetNotificationPermission();
        NotificationManager.ScheduleLocal();
        while (!m_resourceComplete) yield return Wait.EndOfFrame;
        DoProgress(1, 0.1f, static () =>
        {
            TrackingManager.Log("LOADING_FINISH");
            GameAssetManager.api.ActiveScene();
        });
    }

    void OnLoadResourceComplete() => m_resourceComplete = true;

    void OnMissing(string files) => Refuse(Texts.Get("loading-damaged-title"), Texts.Get("loading-damaged", files));

    /// <summary>Stops the start with a message, as the game could not go on.</summary>
    public void Refuse(string title, string text)
    {
        StopAllRoutines();
        m_tweener?.Kill();
        (m_errorTitle.Text, m_errorText.Text) = (title, text);
        m_error.SetActive(true);
    }

    void OnNextScreen(SceneType _) => Scene.Destroy(Object);
}

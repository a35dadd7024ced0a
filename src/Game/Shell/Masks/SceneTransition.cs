using System.Collections;

namespace Wickward.Game;

/// <summary>
/// Two bars that meet in the middle of the screen: the curtain before each new screen, and the cover while the hero is teleported. Actions
/// that wait for the closed bars also run when something else moves the bars first.
/// </summary>
public sealed partial class SceneTransition : Component
{
    const float CurtainTime = 0.5f, TeleportTime = 0.3f, TeleportRest = 1, SkipTime = 1, LoadingDelay = 1;
    static readonly CircleLoadingMaskInfo s_loading = new(true, CircleLoadingMaskType.WhiteBackground, 0), s_loaded = s_loading with { active = false };

    SceneObject m_blockInput = null!;
    UiRect m_top = null!, m_bot = null!;

    [Live] bool m_isClose = true;
    Tween? m_bars;
    Action? m_action;
    /// <summary>Action that runs as soon as the screen is covered, or the bars of a scene stand where it wants them.</summary>
    Action? m_covered;

    /// <summary>Height of both bars at which they cover the screen.</summary>
    static float Half => UiCanvas.Size.Y / 2 + 2;

    protected override void Awake()
    {
        MainController.sceneTransitionEvent += OnTransition;
        GameController.teleportEvent += OnTeleport;
        GameController.skipCutsceneEvent += OnStartSkipCutscene;
        ListenToCutScenes();
        MainModel.readyToCheckInternet = false;
        SetBars(Half);
        m_blockInput.SetActive(true);
    }

    protected override void OnDestroy()
    {
        m_loadedCutSceneOnDeath?.Release();
        m_bars?.Kill();
        MainController.ActiveLoading(s_loaded);
    }

    protected override void Start()
    {
        if (m_isClose && m_action == null) MainController.ActiveLoading(s_loading);
    }

    void OnTransition(bool isOpen, Action? action)
    {
        Interrupt();
        m_action = action;
        MainModel.readyToCheckInternet = false;
        StopAllRoutines();
        if (isOpen) MainController.ActiveLoading(s_loaded);
        if (isOpen != m_isClose) End(isOpen);
        else Move(isOpen ? Half : 0, isOpen ? 0 : Half, CurtainTime).OnComplete(() => End(isOpen));
    }

    void End(bool isOpen)
    {
        m_isClose = !isOpen;
        m_blockInput.SetActive(false);
        RunAction();
        if (!isOpen) StartRoutine(IShowLoading());
    }

    static IEnumerator IShowLoading()
    {
        yield return Wait.RealSeconds(LoadingDelay);
        MainController.ActiveLoading(s_loading);
    }

    /// <summary>Covers the screen while the hero is moved.</summary>
    void OnTeleport(Vector2 destination)
    {
        Interrupt();
        m_covered = () => GameController.MaskTeleClosed(destination);
        Move(0, Half, TeleportTime).OnComplete(() =>
        {
            RunCovered();
            Move(Half, 0, TeleportTime).SetDelay(TeleportRest).OnComplete(() => m_blockInput.SetActive(false));
        });
    }

    /// <summary>Covers the screen while a scene is skipped; its end opens the bars again.</summary>
    void OnStartSkipCutscene()
    {
        Interrupt();
        m_covered = GameController.MaskSkipCutsceneClosed;
        Move(0, Half, SkipTime).OnComplete(() =>
        {
            RunCovered();
            m_blockInput.SetActive(false);
        });
    }

    /// <summary>Ends the present movement of the bars, and runs all actions that wait for it.</summary>
    void Interrupt()
    {
        RunCovered();
        m_bars?.Kill();
        if (m_action == null) return;
        m_isClose = false;
        RunAction();
    }

    void RunCovered()
    {
        var covered = m_covered;
        m_covered = null;
        covered.Raise();
    }

    void RunAction()
    {
        MainModel.readyToCheckInternet = true;
        var action = m_action;
        m_action = null;
        action.Raise();
    }

    Tween Move(float from, float to, float seconds)
    {
        m_blockInput.SetActive(true);
        return MoveBars(from, to, seconds);
    }

    Tween MoveBars(float from, float to, float seconds)
    {
        SetBars(from);
        return m_bars = Tweens.Value(from, to, seconds, SetBars).SetTarget(this).SetEase(Ease.Linear).SetUnscaled();
    }

    void SetBars(float height)
    {
        m_top.Size = m_bot.Size = new(0, height);
        m_top.Object.SetActive(height > 0);
        m_bot.Object.SetActive(height > 0);
    }
}

namespace Wickward.Game;

/// <summary>
/// The controls of a run: it hears the player's wishes, whether they come from keys or from buttons on the screen, and tells the
/// hero and everybody else who follows them. It hangs on the panel that holds the buttons and hides it while there is nothing to
/// steer. A hidden button makes its key mute, too.
/// </summary>
public sealed class InputController : Component
{
    public static event Action? leftAction;
    public static event Action? rightAction;
    public static event Action? jumpAction;
    public static event Action? releaseMove;
    public static event Action? dashAction;

    SceneObject? m_buttonFight, m_buttonDash, m_buttonSpell;
    /// <summary>Nothing is steered before the floor is ready.</summary>
    bool m_stop = true;
    bool m_leftEnter, m_rightEnter;

    protected override void Awake()
    {
        Input.Pressed += OnPressed;
        Input.Released += OnReleased;
        GameController.stopPlayerEvent += Stop;
        GameController.resumePlayerEvent += Resume;
        GameController.readyPlayEvent += OnReadyPlay;
        GameController.activeInputEvent += OnActive;
        Object.SetActive(false);
    }

    protected override void OnDestroy()
    {
        Input.Pressed -= OnPressed;
        Input.Released -= OnReleased;
        GameController.stopPlayerEvent -= Stop;
        GameController.resumePlayerEvent -= Resume;
        GameController.readyPlayEvent -= OnReadyPlay;
        GameController.activeInputEvent -= OnActive;
    }

    /// <summary>Progress may have brought a button since the last time.</summary>
    protected override void OnEnable()
    {
        m_buttonFight?.SetActive(true);
        m_buttonDash?.SetActive(ResearchBridge.IsFeatureUnlocked(ResearchUnlockFeatureType.UnlockDash) && UnlockTutorialBridge.IsFeatureUnlocked("buttonDash"));
        m_buttonSpell?.SetActive(ResearchBridge.IsFeatureUnlocked(ResearchUnlockFeatureType.UnlockSpell) && UnlockTutorialBridge.IsFeatureUnlocked("buttonSpell"));
    }

    void OnPressed(GameAction action)
    {
        if (action == GameAction.Left) m_leftEnter = true;
        else if (action == GameAction.Right) m_rightEnter = true;
        if (m_stop) return;
        switch (action)
        {
            case GameAction.Left: Events.Raise(leftAction); break;
            case GameAction.Right: Events.Raise(rightAction); break;
            case GameAction.Jump: Events.Raise(jumpAction); break;
            case GameAction.Dash: Events.Raise(dashAction); break;
        }
    }

    void OnReleased(GameAction action)
    {
        if (action == GameAction.Left) m_leftEnter = false;
        else if (action == GameAction.Right) m_rightEnter = false;
        else return;
        if (!m_stop) FollowHeld();
    }

    /// <summary>Sliding from one arrow to the other, or letting one of two keys go, turns him without a stop between.</summary>
    void FollowHeld() => Events.Raise(m_rightEnter ? rightAction : m_leftEnter ? leftAction : releaseMove);

    void OnActive(bool active)
    {
        if (active) OnReadyPlay();
        else
        {
            Stop();
            Object.SetActive(false);
        }
    }

    void OnReadyPlay()
    {
        Object.SetActive(true);
        Resume();
    }

    void Stop()
    {
        Events.Raise(releaseMove);
        m_stop = true;
    }

    /// <summary>A direction that is still held counts again.</summary>
    void Resume()
    {
        m_stop = false;
        m_leftEnter = Input.IsDown(GameAction.Left);
        m_rightEnter = Input.IsDown(GameAction.Right);
        if (m_leftEnter || m_rightEnter) FollowHeld();
        Input.TakeHeldDirections();
    }
}

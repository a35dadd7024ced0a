using System.Collections;

namespace Wickward.Game;

/// <summary>Shows the home screen or a run: never both, and nothing of the one stays behind in the other.</summary>
public sealed class GameSceneManager : Component
{
    Template m_home = null!, m_game = null!;

    [Live] SceneObject? m_currentScene;
    [Live] AssetHandle<SceneObject>? m_coming;

    public static GameSceneManager? Instance { get; private set; }
    /// <summary>The screen that was asked for last.</summary>
    public SceneType currentSceneType { get; private set; }
    public SceneObject? CurrentScene => m_currentScene;

    /// <summary>What is shown first, instead of what a player would see: for whoever opens a place directly. Counts once.</summary>
    internal static Action? First { get; set; }

    protected override void Awake()
    {
        Instance = this;
        MainController.openSceneEvent += OnOpenScene;
    }

    protected override void OnDestroy()
    {
        m_coming?.Release();
        if (Instance == this) Instance = null;
    }

    protected override void Start()
    {
        var first = First ?? FirstScreen;
        First = null;
        first();
    }

    /// <summary>Who has never finished a run begins with one; home comes after it.</summary>
    static void FirstScreen()
    {
        if (PanelCompleteBridge.GetShowPanelCompleteCount() <= 0) SelectCharacterBridge.PlayGame();
        else MainController.OpenScene(SceneType.Home);
    }

    void OnOpenScene(SceneType sceneType)
    {
        StopAllRoutines();
        StartRoutine(IOpenScene(sceneType));
    }

    /// <summary>For a switch behind a mask: whoever runs this waits until the new screen stands.</summary>
    public IEnumerator IOnOpenScene(SceneType sceneType)
    {
        StopAllRoutines();
        yield return StartRoutine(IOpenScene(sceneType));
    }

    IEnumerator IOpenScene(SceneType sceneType)
    {
        currentSceneType = sceneType;
        // What an interrupted switch still brings is not wanted any more.
        m_coming?.Release();
        m_coming = null;
        m_currentScene = null;
        yield return Wait.EndOfFrame;
        Clear();
        MainController.ClearAllPrevPopup();
        StartRoutine(IWaitScene(sceneType));
        MainModel.currentSceneType = sceneType;
        // The new screen is somewhere else: nobody wants to see the way there.
        Camera.NextBlendSeconds = 0;
        m_coming = Assets.Instantiate((sceneType == SceneType.Game ? m_game : m_home).Key, Object);
        yield return m_coming;
        m_currentScene = m_coming.Result;
        m_coming = null;
    }

    /// <summary>The old screen, and what it left lying in the world.</summary>
    void Clear()
    {
        while (Object.ChildCount > 0) Scene.TearDown(Object.Children[^1]);
        var shell = Object;
        while (shell.Parent is { } parent && parent != Scene.Root) shell = parent;
        for (var i = Scene.Root.ChildCount - 1; i >= 0; i--)
            if (Scene.Root.Children[i] is var left && left != shell && left != Lasting.Root) Scene.TearDown(left);
    }

    /// <summary>The curtain opens when there is something to see, and only then everybody is told.</summary>
    IEnumerator IWaitScene(SceneType sceneType)
    {
        while (m_currentScene == null) yield return null;
        yield return Wait.EndOfFrame;
        MainController.DoSceneTrasition(true, () => MainController.SceneReady(sceneType));
    }
}

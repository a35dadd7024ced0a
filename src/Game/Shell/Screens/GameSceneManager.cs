using System.Collections;

namespace Wickward.Game;

/// <summary>Changes between the home screen and a run. Nothing of the old screen is left behind.</summary>
public sealed class GameSceneManager : Component
{
    Template m_home = null!, m_game = null!;

    [Live] SceneObject? m_currentScene;
    [Live] AssetHandle<SceneObject>? m_coming;

    public static GameSceneManager? Instance { get; private set; }
    /// <summary>The screen that was asked for last.</summary>
    public SceneType currentSceneType { get; private set; }
    public SceneObject? CurrentScene => m_currentScene;

    /// <summary>Opened first instead of the usual screen, for "--scene". Counts once.</summary>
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

    /// <summary>Opens home, or a run for new players, who see home after it.</summary>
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

    /// <summary>Changes the screen behind a mask. The routine ends when the new screen is there.</summary>
    public IEnumerator IOnOpenScene(SceneType sceneType)
    {
        StopAllRoutines();
        yield return StartRoutine(IOpenScene(sceneType));
    }

    IEnumerator IOpenScene(SceneType sceneType)
    {
        currentSceneType = sceneType;
        // A screen that is still loading for an interrupted change is not needed any more.
        m_coming?.Release();
        m_coming = null;
        m_currentScene = null;
        yield return Wait.EndOfFrame;
        Clear();
        MainController.ClearAllPrevPopup();
        StartRoutine(IWaitScene(sceneType));
        MainModel.currentSceneType = sceneType;
        // The camera jumps to the new screen instead of gliding there.
        Camera.NextBlendSeconds = 0;
        m_coming = Assets.Instantiate((sceneType == SceneType.Game ? m_game : m_home).Key, Object);
        yield return m_coming;
        m_currentScene = m_coming.Result;
        m_coming = null;
    }

    /// <summary>Destroys the old screen, and everything that it has left in the world.</summary>
    void Clear()
    {
        while (Object.ChildCount > 0) Scene.TearDown(Object.Children[^1]);
        var shell = Object;
        while (shell.Parent is { } parent && parent != Scene.Root) shell = parent;
        for (var i = Scene.Root.ChildCount - 1; i >= 0; i--)
            if (Scene.Root.Children[i] is var left && left != shell && left != Lasting.Root) Scene.TearDown(left);
    }

    /// <summary>Opens the curtain when the new screen is there, and then reports it as ready.</summary>
    IEnumerator IWaitScene(SceneType sceneType)
    {
        while (m_currentScene == null) yield return null;
        yield return Wait.EndOfFrame;
        MainController.DoSceneTrasition(true, () => MainController.SceneReady(sceneType));
    }
}

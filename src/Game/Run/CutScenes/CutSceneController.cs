namespace Wickward.Game;

/// <summary>Events of cut-scenes: the bars of the screen, the scene's own steps, and its questions.</summary>
public static partial class CutSceneController
{
    /// <summary>Raised to move the bars: closed (true) or low ones, the seconds, and whether the scene ends.</summary>
    public static Signal<bool, float, bool> transitionEvent = new();
    public static Signal nextActionEvent = new();
    public static Signal<bool> pauseEvent = new();
    public static Signal<bool, List<string>> activeGroupEvent = new();
    public static Signal<CutSceneBoard> boardEvent = new();
    public static Signal<bool> boardResultEvent = new();
    public static Signal beginFinishEvent = new();
    public static Signal<string> finishEvent = new();
    public static Signal<float> updateSpeedEvent = new();
    public static Signal<bool> activateFastForwardEvent = new();
    public static Signal<CutSceneOnDeath?, Action?> playCutSceneOnDeathEvent = new();

    /// <summary>Moves the bars at the beginning or end of a scene: low ones as in a cinema, or closed ones.</summary>
    public static void DoCutSceneTransition(bool isFull, float duration, bool finish)
    {
        transitionEvent.Raise(isFull, duration, finish);
        // Floors that are only visited have no bars to wait for.
        if (Scene.First<SceneTransition>() == null) NextCutSceneAction();
    }

    /// <summary>Reports that the bars have reached their place, so that the scene goes on.</summary>
    public static void NextCutSceneAction() => nextActionEvent.Raise();
    public static void PauseCutScene(bool pause) => pauseEvent.Raise(pause);
    /// <summary>Switches steps of the scene on or off by their groups.</summary>
    public static void ActiveGroups(bool active, List<string> groups) => activeGroupEvent.Raise(active, groups);

    /// <summary>Asks a question. Without a view for it the answer is yes.</summary>
    public static void ActiveBoard(CutSceneBoard board)
    {
        if (boardEvent.IsHeard) boardEvent.Raise(board);
        else DoBoardResult(true);
    }

    public static void DoBoardResult(bool isOk) => boardResultEvent.Raise(isOk);
    public static void BeginFinish() => beginFinishEvent.Raise();
    public static void UpdateCutsceneSpeed(float speed) => updateSpeedEvent.Raise(speed);
    public static void ActivateFastForward(bool toActive) => activateFastForwardEvent.Raise(toActive);

    public static void Finish(string key)
    {
        MainModel.inCutscene = false;
        finishEvent.Raise(key);
        if (Scene.First<SceneTransition>() == null) NextCutSceneAction();
    }

    /// <summary>Plays a scene after a death or a win. Without a screen to play it on, the callback runs at once.</summary>
    public static void PlayCutSceneOnDeath(CutSceneOnDeath? cutScene, Action? finished)
    {
        if (!playCutSceneOnDeathEvent.IsHeard) finished?.Invoke();
        else playCutSceneOnDeathEvent.Raise(cutScene, finished);
    }
}

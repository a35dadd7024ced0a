namespace Wickward.Game;

/// <summary>Everything around short scenes in a run is announced here: the bars of the screen, the player of the scene, its questions.</summary>
public static partial class CutSceneController
{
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

    /// <summary>Bars as in a theatre, or a covered screen, at the beginning and at the end of a scene.</summary>
    public static void DoCutSceneTransition(bool isFull, float duration, bool finish)
    {
        transitionEvent.Raise(isFull, duration, finish);
        // On a quiet walk through a floor there are no bars to wait for.
        if (Scene.First<SceneTransition>() == null) NextCutSceneAction();
    }

    /// <summary>The bars stand: the scene may go on.</summary>
    public static void NextCutSceneAction() => nextActionEvent.Raise();
    public static void PauseCutScene(bool pause) => pauseEvent.Raise(pause);
    /// <summary>Steps of the scene that belong to these groups happen or are left out.</summary>
    public static void ActiveGroups(bool active, List<string> groups) => activeGroupEvent.Raise(active, groups);

    /// <summary>Where nobody can be asked, the scene goes on.</summary>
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

    /// <summary>Without a screen to play it on, it is over at once.</summary>
    public static void PlayCutSceneOnDeath(CutSceneOnDeath? cutScene, Action? finished)
    {
        if (!playCutSceneOnDeathEvent.IsHeard) finished?.Invoke();
        else playCutSceneOnDeathEvent.Raise(cutScene, finished);
    }
}

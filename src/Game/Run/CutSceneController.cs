namespace Wickward.Game;

/// <summary>Everything around short scenes in a run is announced here: the bars of the screen, the player of the scene, its questions.</summary>
public static partial class CutSceneController
{
    public static event Action<bool, float, bool>? transitionEvent;
    public static event Action? nextActionEvent;
    public static event Action<bool>? pauseEvent;
    public static event Action? beginFinishEvent;
    public static event Action<string>? finishEvent;
    public static event Action<float>? updateSpeedEvent;
    public static event Action<bool>? activateFastForwardEvent;
    public static event Action<CutSceneOnDeath?, Action?>? playCutSceneOnDeathEvent;

    /// <summary>Bars as in a theatre, or a covered screen, at the beginning and at the end of a scene.</summary>
    public static void DoCutSceneTransition(bool isFull, float duration, bool finish) => Events.Raise(transitionEvent, isFull, duration, finish);
    /// <summary>The bars stand: the scene may go on.</summary>
    public static void NextCutSceneAction() => Events.Raise(nextActionEvent);
    public static void PauseCutScene(bool pause) => Events.Raise(pauseEvent, pause);
    public static void BeginFinish() => Events.Raise(beginFinishEvent);
    public static void UpdateCutsceneSpeed(float speed) => Events.Raise(updateSpeedEvent, speed);
    public static void ActivateFastForward(bool toActive) => Events.Raise(activateFastForwardEvent, toActive);

    public static void Finish(string key)
    {
        MainModel.inCutscene = false;
        Events.Raise(finishEvent, key);
    }

    /// <summary>Without a screen to play it on, it is over at once.</summary>
    public static void PlayCutSceneOnDeath(CutSceneOnDeath? cutScene, Action? finished)
    {
        if (playCutSceneOnDeathEvent == null) finished?.Invoke();
        else Events.Raise(playCutSceneOnDeathEvent, cutScene, finished);
    }
}

using System.Collections;

namespace Wickward.Game;

/// <summary>The bars of cut-scenes: low while the scene plays, closed between two places. Scenes that follow the hero's death are played here, too.</summary>
public sealed partial class SceneTransition
{
    const float Letterbox = 120, Moment = 0.1f;
    static readonly Vector2 s_stage = new(500, 500);

    /// <summary>Button that ends the scene early.</summary>
    SceneObject? m_fastForward;

    CutSceneOnDeath? m_cutSceneOnDeath;
    Action? m_cutSceneOnDeathAction;
    AssetHandle<SceneObject>? m_loadedCutSceneOnDeath;

    void ListenToCutScenes()
    {
        CutSceneController.transitionEvent += OnCutSceneTransition;
        CutSceneController.finishEvent += OnCutSceneFinish;
        CutSceneController.activateFastForwardEvent += OnActivateFastForwardCutscene;
        CutSceneController.playCutSceneOnDeathEvent += OnPlayCutSceneOnDeath;
    }

    float Height => m_top.Size.Y;

    void OnCutSceneTransition(bool isFull, float duration, bool finish)
    {
        var time = duration / 4;
        Interrupt();
        StopAllRoutines();
        m_blockInput.SetActive(false);
        MainController.ActiveLoading(s_loaded);
        if (!isFull)
        {
            if (finish) CutSceneController.NextCutSceneAction();
            else Lead(Letterbox, time, () => Go(close: false));
        }
        else if (finish)
        {
            if (m_isClose) StartRoutine(IDelayCall(Moment, CutSceneController.NextCutSceneAction));
            else Lead(Half, time, () => Go(close: true)).SetDelay(Moment);
        }
        else if (m_isClose) OpenStage(time);
        else Lead(Half, time, () => OpenStage(time));
    }

    /// <summary>Moves the bars to where the scene goes on. It does so at once when something else moves them first.</summary>
    Tween Lead(float height, float time, Action then)
    {
        m_covered = then;
        return MoveBars(Height, height, time).OnComplete(RunCovered);
    }

    void OpenStage(float time)
    {
        MoveBars(Half, Letterbox, time).SetDelay(Moment);
        Go(close: false);
    }

    void Go(bool close)
    {
        m_isClose = close;
        CutSceneController.NextCutSceneAction();
    }

    static IEnumerator IDelayCall(float delayTime, Action action)
    {
        yield return Wait.RealSeconds(delayTime);
        action();
    }

    void OnCutSceneFinish(string key)
    {
        Interrupt();
        var last = m_cutSceneOnDeath?.key == key;
        if (last) EndCutSceneOnDeath();
        Lead(0, CurtainTime, () =>
        {
            m_blockInput.SetActive(false);
            Go(close: false);
        }).SetDelay(last ? Moment * 2 : Moment);
    }

    void OnActivateFastForwardCutscene(bool toActive) => m_fastForward?.SetActive(toActive);

    void OnPlayCutSceneOnDeath(CutSceneOnDeath? cutScene, Action? onFinish)
    {
        m_loadedCutSceneOnDeath?.Release();
        (m_cutSceneOnDeath, m_cutSceneOnDeathAction) = (cutScene, onFinish);
        if (cutScene == null || !Template.Exists(cutScene.cutSceneAssetRef)) EndCutSceneOnDeath();
        else StartRoutine(IPlayCutSceneOnDeath(cutScene));
    }

    IEnumerator IPlayCutSceneOnDeath(CutSceneOnDeath cutScene)
    {
        yield return m_loadedCutSceneOnDeath = Assets.Instantiate(cutScene.cutSceneAssetRef, LevelView.layerDeathCutScene);
        if (m_loadedCutSceneOnDeath.Result is not { } scene)
        {
            // A scene that cannot be loaded must not stop the way home.
            EndCutSceneOnDeath();
            yield break;
        }
        scene.Position = s_stage;
        yield return null;
        GameController.DoTrigger(cutScene.key, true, null);
    }

    void EndCutSceneOnDeath()
    {
        var action = m_cutSceneOnDeathAction;
        (m_cutSceneOnDeath, m_cutSceneOnDeathAction) = (null, null);
        action.Raise();
    }
}

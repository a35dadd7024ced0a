namespace Wickward.Game;

/// <summary>Asks the player a question in a cut-scene. The answer decides how the scene goes on.</summary>
public sealed class CutSceneBoardTrigger : Component
{
    /// <summary>What an answer does to the scene.</summary>
    public enum ActionType { Continue, ActiveGroup, Stop }

    const float Hurry = 3;

    string mesage = "", textOk = "@ok", textCancel = "@cancel";
    ActionType m_okAction = ActionType.Continue, m_cancelAction = ActionType.Stop;
    bool m_showAds, m_hasToPause = true;
    int m_timeWaiting = -1;
    List<string> okGroups = [], cancelGroup = [];
    [Live] bool m_trigger, m_result;

    protected override void Start()
    {
        CutSceneController.boardResultEvent += OnResult;
        CutSceneController.ActiveGroups(false, okGroups);
        CutSceneController.ActiveGroups(false, cancelGroup);
    }

    /// <summary>Asks the question; the clip of the scene calls this.</summary>
    public void OnTrigger()
    {
        m_trigger = true;
        if (m_hasToPause) CutSceneController.PauseCutScene(true);
        CutSceneController.ActiveBoard(new(mesage, textOk, textCancel, m_showAds, m_timeWaiting));
    }

    void OnResult(bool isOk)
    {
        if (!m_trigger) return;
        // Reset after any answer, as the next question may belong to another trigger.
        m_trigger = false;
        m_result = isOk;
        switch (isOk ? m_okAction : m_cancelAction)
        {
            case ActionType.Stop: CutSceneController.BeginFinish(); return;
            case ActionType.ActiveGroup when m_hasToPause: CutSceneController.ActiveGroups(true, isOk ? okGroups : cancelGroup); break;
            case ActionType.ActiveGroup when isOk: CutSceneController.UpdateCutsceneSpeed(Hurry); break;
        }
        CutSceneController.PauseCutScene(false);
        if (isOk && m_okAction == ActionType.ActiveGroup)
            TrackingManager.Log("IMPRESSION_INGAME_CUTSCENE_BOARD_SAVE", ("game_level", MapBridge.worldLevelIndex.ToString()));
    }

    /// <summary>Plays the part for a no, when the scene was left before the question.</summary>
    public void LeaveOut()
    {
        if (m_cancelAction == ActionType.ActiveGroup) CutSceneController.ActiveGroups(true, cancelGroup);
    }

    /// <summary>Ends the faster part of the scene; the clip of the scene calls this.</summary>
    public void OnFastEnd()
    {
        if (m_hasToPause) return;
        CutSceneController.UpdateCutsceneSpeed(1);
        CutSceneController.ActiveGroups(true, m_result ? okGroups : cancelGroup);
    }
}

using System.Collections;

namespace Wickward.Game;

/// <summary>The end of a life and the end of a floor, each reported once, when its clip is over.</summary>
public sealed partial class RLPlayerView
{
    /// <summary>Seconds after which the game goes on even if the clip of a death or a victory has not ended.</summary>
    const float LongestEnd = 2;

    bool m_deadFinish, m_winFinish;

    void BeginDeath()
    {
        // Clears slow motions only: a pause that began in this very moment holds.
        TimeScaleArbiter.ClearSlowMotions();
        StopAllRoutines();
        OnDashEnd();
        EndBlink();
        SetDefaultAllColor();
        Sounds.Play(m_clipDead);
        if (m_hitCache is { isNull: false }) SpawnHitEffect();
        Scene.Instantiate(m_fxDead, OriginalParent, Object.Position);
        m_deadFinish = false;
        StartRoutine(After(EndDeath));
    }

    void EndDeath()
    {
        if (m_deadFinish || !m_stats.isDead) return;
        m_deadFinish = true;
        if (RunEnd.IsStageWon)
        {
            GameController.CompleteLevel();
            EndWin();
            return;
        }
        if (GameModel.m_totalLives > 0 && CutSceneBridge.GetCutSceneOnDeath() is not { hidePopupRevive: true })
        {
            GameController.UpdateLive(-1);
            MainController.OpenPopup(PopupType.Revive);
            return;
        }
        RunEnd.Lose();
    }

    void OnRevive()
    {
        // Ends the routine that still waits for this death.
        StopAllRoutines();
        m_deadFinish = false;
        Sounds.Play(m_clipRevive);
        Scene.Instantiate(m_fxRevive, OriginalParent, Object.Position);
    }

    void BeginWin()
    {
        Sounds.Play(m_clipFinish);
        StartRoutine(After(EndWin));
    }

    void OnFinish() => Input.Quitting += OnQuitting;

    /// <summary>Keeps the won floor for whoever closes the window behind its door, unless that would cost him a reward that he has yet to take or to choose.</summary>
    void OnQuitting()
    {
        if (MapBridge.IsCurrentLevelBoss() || Scene.First<MapLevelRewardManager>() is not { IsWaiting: true }) EndWin();
    }

    void EndWin()
    {
        if (m_winFinish) return;
        m_winFinish = true;
        MapBridge.CheckingCompleteLevel();
    }

    static IEnumerator After(Action end)
    {
        yield return Wait.Seconds(LongestEnd);
        end();
    }
}

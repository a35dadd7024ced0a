using System.Collections;

namespace Wickward.Game;

/// <summary>The entrance: the camera goes to him, his name stands there, his bar fills. Whoever knows it presses on.</summary>
public abstract partial class BossBehavior
{
    const string Appear = "appear";

    /// <summary>Seconds until the bar appears, and those in which it fills.</summary>
    Vector2 m_hpIntroInfo = new(0.8f, 1.6f);
    /// <summary>How much of the world is seen around him.</summary>
    float m_entranceRadius = 4, m_entranceHeight = 3;
    IngameIntroduceObjectView? m_entrance;

    [Live] protected bool m_isFighting;
    [Live] bool m_hasAppeared;

    void OnAppear()
    {
        if (m_hasAppeared || isDead) return;
        m_hasAppeared = true;
        StartRoutine(IAppear());
    }

    IEnumerator IAppear()
    {
        if (skeleton!.HasClip(Appear))
        {
            skeleton.TimeScale = 1;
            var entry = skeleton.Play(Appear);
            SoundManager.PlaySoundAt(SoundOf(Appear), Object.Position);
            // Where there are several, the first one has the camera.
            if (IsLeader)
            {
                m_entrance!.Introduce(DisplayName, entry.Duration, new IngameIntroduceObjectView.Target { target = Object, radius = m_entranceRadius, yOffset = m_entranceHeight });
                StartRoutine(IDelayBossIntro());
                while (m_entrance.IsShowing) yield return null;
            }
            else while (!entry.IsComplete) yield return null;
        }
        StartBoss();
    }

    IEnumerator IDelayBossIntro()
    {
        yield return Wait.Seconds(m_hpIntroInfo.X);
        if (!m_isFighting) GameController.IntroBossHp(Bar, m_hpIntroInfo.Y);
    }

    protected bool IsLeader => Scene.First<BossBehavior>() == this;

    protected virtual void StartBoss()
    {
        if (m_isFighting || isDead) return;
        m_isFighting = true;
        if (IsLeader) ShowHealth();
        Resume(StopReason.Paused);
        Rest();
        StartRoutine(IFight());
    }
}

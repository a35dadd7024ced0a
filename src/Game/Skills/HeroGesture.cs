namespace Wickward.Game;

/// <summary>
/// How the hero moves for a spell or talent: standing he puts his whole body into it, on his way and in the air only what is above
/// his belt. When the gesture is over, he is free again.
/// </summary>
public sealed class HeroGesture : Component
{
    /// <summary>Above what his graph plays.</summary>
    const int c_track = 1;
    const float c_mix = 0.08f;

    RLPlayerStats m_stats = null!;
    Skeleton m_skeleton = null!;
    [Live] TrackEntry? m_entry;

    bool IsStanding => m_stats is { isGround: true, isMove: false, isFight: false, isDash: false, isHurt: false };

    public void Play(string clip, bool loop = false)
    {
        m_entry = m_skeleton.Play(clip, loop, c_track);
        if (!m_stats.isSkill && !IsStanding) m_entry.Below = "torso";
    }

    protected override void Update()
    {
        if (m_entry == null) return;
        var isOver = m_entry.IsComplete || m_stats.isHurt || m_stats.isDead;
        if (isOver) End();
        else if (m_entry.Below == null && !m_stats.isSkill && !IsStanding)
        {
            // His legs are wanted elsewhere.
            var (clip, loop, time) = (m_entry.Clip, m_entry.Loop, m_entry.Time);
            Play(clip, loop);
            m_entry.Time = time;
        }
    }

    void End()
    {
        m_entry = null;
        m_skeleton.Empty(c_track, c_mix);
        if (m_stats.isSkill) m_stats.fsm!.Transition(RLPlayerState.Other);
    }
}

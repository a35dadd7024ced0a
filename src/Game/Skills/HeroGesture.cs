namespace Wickward.Game;

/// <summary>
/// How the hero moves for a spell or talent: standing he puts his whole body into it, on his way and in the air only what is above
/// his belt. Blows, dashes and pain are stronger; what he holds he holds again after them.
/// </summary>
public sealed class HeroGesture : Component
{
    /// <summary>Above what his graph plays.</summary>
    const int Track = 1;
    /// <summary>The way back leads to whatever he does now: the last seconds of the clips, with the stance of one weapon, are never seen.</summary>
    const float Back = 0.14f;

    RLPlayerStats m_stats = null!;
    Skeleton m_skeleton = null!;
    [Live] TrackEntry? m_entry;
    /// <summary>The clip of a spell that is held.</summary>
    [Live] string? m_held;

    bool IsBusy => m_stats is { isHurt: true } or { isFight: true } or { isDash: true } or { isDead: true };
    bool IsStanding => m_stats is { isGround: true, isMove: false } or { isSkill: true };

    /// <summary>What leaves his hand at once needs no swing before: it begins so many seconds into the clip.</summary>
    public void Play(string clip, bool isHeld = false, float from = 0)
    {
        m_held = isHeld ? clip : null;
        if (IsBusy) return;
        Show(clip, isHeld);
        m_entry!.Time = from;
    }

    void Show(string clip, bool loop)
    {
        m_entry = m_skeleton.Play(clip, loop, Track);
        if (!IsStanding) m_entry.Below = "torso";
    }

    protected override void Update()
    {
        if (m_entry == null)
        {
            if (m_held != null && !IsBusy) Show(m_held, true);
            else if (m_stats.isSkill) Free();
        }
        else if (IsBusy || !m_entry.Loop && m_entry.Time >= m_entry.Duration - Back)
        {
            m_entry = null;
            m_skeleton.Empty(Track, IsBusy ? Back / 2 : Back);
            if (m_stats.isSkill) Free();
        }
        else if (m_entry.Below == null && !IsStanding)
        {
            // His legs are wanted elsewhere.
            var time = m_entry.Time;
            Show(m_entry.Clip, m_entry.Loop);
            m_entry.Time = time;
        }
    }

    /// <summary>The gesture was all that held him.</summary>
    void Free() => m_stats.fsm!.Transition(RLPlayerState.Other);
}

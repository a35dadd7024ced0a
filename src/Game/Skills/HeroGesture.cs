namespace Wickward.Game;

/// <summary>
/// How the hero moves for a spell or talent: standing he puts his whole body into it, on his way and in the air only what is above
/// his belt. Blows, dashes and pain are stronger; what he holds he holds again after them.
/// </summary>
public sealed class HeroGesture : Component
{
    /// <summary>Track above that of the graph of animations.</summary>
    const int Track = 1;
    /// <summary>Seconds before the end of a clip in which it leads back to whatever he does now: the end itself shows the stance of one weapon.</summary>
    const float Back = 0.14f;

    RLPlayerStats m_stats = null!;
    Skeleton m_skeleton = null!;
    [Live] TrackEntry? m_entry;
    /// <summary>The clip of a spell that is held.</summary>
    [Live] string? m_held;

    bool IsBusy => m_stats is { isHurt: true } or { isFight: true } or { isDash: true } or { isDead: true };
    bool IsStanding => m_stats is { isGround: true, isMove: false } or { isSkill: true };

    /// <summary>Plays a gesture from so many seconds into its clip, for what leaves his hand at once and needs no swing before.</summary>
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
            // He moves now, so the gesture leaves the legs.
            var time = m_entry.Time;
            Show(m_entry.Clip, m_entry.Loop);
            m_entry.Time = time;
        }
    }

    /// <summary>Lets him move again once the gesture is over.</summary>
    void Free() => m_stats.fsm!.Transition(RLPlayerState.Other);
}

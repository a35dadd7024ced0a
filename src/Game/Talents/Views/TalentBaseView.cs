namespace Wickward.Game;

/// <summary>A talent in the world. It hangs on the hero's feet and is mirrored with him.</summary>
public abstract class TalentBaseView : SkillView
{
    [Live] TalentPlayerView m_hand = null!;

    /// <summary>The hero stays where he is.</summary>
    public bool IsBlockMove { get; protected set; }

    public void Init(RLPlayerStats playerStats, TalentInfo info, TalentPlayerView hand)
    {
        m_hand = hand;
        if (info.isEnterSkillState || info.isInterruptDash && playerStats.isDash) playerStats.Object.Need<RLPlayerController>().OnFireSkill();
        Begin(playerStats, info.basePower, info.values, AttackType.Talent);
    }

    /// <summary>The player has enough of it. Talents that cannot be ended do not care.</summary>
    public virtual void ForceFinishTalent() { }

    /// <summary>Also when he leaves the floor with it: its button goes along and waits for this.</summary>
    protected override void OnDestroy() => m_hand.OnEnd(this);
}

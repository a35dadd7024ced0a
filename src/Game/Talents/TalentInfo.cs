namespace Wickward.Game;

/// <summary>One talent. Its name and what it does stand in the texts "talent-0" and "talent-0-info".</summary>
public sealed class TalentInfo
{
    public int talentId;
    public SpriteFrame? icon;
    /// <summary>On top of every hit, before criticals.</summary>
    public float basePower = 1;
    public TalentCooldownType cooldownType;
    /// <summary>Seconds or blows.</summary>
    public float cooldown;
    public TalentCooldownFlow cooldownFlow;
    /// <summary>Used out of a dash it ends it.</summary>
    public bool isInterruptDash;
    /// <summary>The hero does nothing else until his gesture is over.</summary>
    public bool isEnterSkillState;
    /// <summary>None for the one that is a second spell.</summary>
    public Template? talentAssetRef;
    /// <summary>Seconds for which it can be felt; 0 = a moment.</summary>
    public float lasts;
    /// <summary>Read by place; what each place means is told by the talent's view.</summary>
    public float[] values = [];

    public SkillUIInfo Ui => SkillUIInfo.Of("talent", talentId, icon);
}

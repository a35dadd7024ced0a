namespace Wickward.Game;

/// <summary>A talent. Its name and what it does stand in the texts "talent-0" and "talent-0-info".</summary>
public sealed class TalentInfo
{
    public int talentId;
    public SpriteFrame? icon;
    /// <summary>Damage on top of every hit, before criticals.</summary>
    public float basePower = 1;
    public TalentCooldownType cooldownType;
    /// <summary>Seconds or blows until the next use.</summary>
    public float cooldown;
    public TalentCooldownFlow cooldownFlow;
    /// <summary>Using it ends a dash.</summary>
    public bool isInterruptDash;
    /// <summary>Keeps the hero from everything else until his gesture is over.</summary>
    public bool isEnterSkillState;
    /// <summary>Template of the talent; none for the second spell.</summary>
    public Template? talentAssetRef;
    /// <summary>Seconds for which it works; 0 = a moment.</summary>
    public float lasts;
    /// <summary>Numbers of the talent; its view tells what each place means.</summary>
    public float[] values = [];

    public SkillUIInfo Ui => SkillUIInfo.Of("talent", talentId, icon);
}

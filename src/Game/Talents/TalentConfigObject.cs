namespace Wickward.Game;

public sealed class TalentConfigObject : ConfigObject
{
    /// <summary>Signs of the kinds of cooldown, in their order.</summary>
    public SpriteFrame[] cooldownIcons = [];
    public List<TalentInfo> talentInfos = [];

    public TalentInfo? GetTalentInfo(int talentId) => talentInfos.Find(talent => talent.talentId == talentId);
}

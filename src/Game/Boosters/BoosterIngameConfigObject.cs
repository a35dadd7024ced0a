namespace Wickward.Game;

/// <summary>The config of all helpers' boosters.</summary>
public sealed class BoosterIngameConfigObject : ConfigObject
{
    public List<BoosterIngameRewardTypeBase> rewardTypeBases = [];
    public List<BoosterIngameInfo> boosterIngameInfos = [];

    public BoosterIngameInfo? GetBoosterIngameInfo(int boosterId) => boosterIngameInfos.FindLast(info => info.id == boosterId);
    public BoosterIngameRewardTypeBase? GetRewardTypeBase(int rewardTypeId) => rewardTypeBases.Find(type => type.id == rewardTypeId);
}

namespace Wickward.Game;

/// <summary>Rewards after the fight on each kind of floor, and their pictures on the ticket.</summary>
public sealed class MapSetLootConfigObject : ConfigObject
{
    public sealed class Reward
    {
        /// <summary>Kind of reward.</summary>
        public int id;
        /// <summary>True for one of several that are drawn, false for a certain one.</summary>
        public bool oneOf;
        /// <summary>Weight among those that are drawn.</summary>
        public float percent;
    }

    public sealed class Floor
    {
        /// <summary>Kind of floor.</summary>
        public int id;
        public List<Reward> lootRewardInfos = [];
        public List<SpriteFrame> rewardIcons = [];
    }

    public sealed class Set
    {
        public int id;
        public List<Floor> setLootInfos = [];

        public Floor? GetMapSetLootInfo(int levelType) => setLootInfos.Find(floor => floor.id == levelType);
    }

    public List<Set> setLootBases = [];
    /// <summary>Percentage of the usual gold by kind of floor.</summary>
    public Dictionary<int, float> goldPercentInfos = [];

    public Set? GetSetLootBaseInfo(int lootId) => setLootBases.Find(set => set.id == lootId);
    public float GetGoldPercentByLevelType(int levelType) => goldPercentInfos.GetValueOrDefault(levelType) / 100;
    public List<SpriteFrame> GetRewardOptionUIInfo(int lootId, int levelType) => GetSetLootBaseInfo(lootId)?.GetMapSetLootInfo(levelType)?.rewardIcons ?? [];
}

namespace Wickward.Game;

/// <summary>What each kind of floor pays after its fight, and which signs tell it on the ticket.</summary>
public sealed class MapSetLootConfigObject : ConfigObject
{
    public sealed class Reward
    {
        /// <summary>The kind of reward.</summary>
        public int id;
        /// <summary>Always, or one of those that are marked so.</summary>
        public bool oneOf;
        /// <summary>How likely it is among those.</summary>
        public float percent;
    }

    public sealed class Floor
    {
        /// <summary>The kind of floor.</summary>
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
    /// <summary>By kind of floor: the share of the gold that the way of a world pays there.</summary>
    public Dictionary<int, float> goldPercentInfos = [];

    public Set? GetSetLootBaseInfo(int lootId) => setLootBases.Find(set => set.id == lootId);
    public float GetGoldPercentByLevelType(int levelType) => goldPercentInfos.GetValueOrDefault(levelType) / 100;
    public List<SpriteFrame> GetRewardOptionUIInfo(int lootId, int levelType) => GetSetLootBaseInfo(lootId)?.GetMapSetLootInfo(levelType)?.rewardIcons ?? [];
}

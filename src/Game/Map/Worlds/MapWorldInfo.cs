namespace Wickward.Game;

/// <summary>A world: the chains and floors that it is drawn from, its enemies and its gold.</summary>
public sealed class MapWorldInfo
{
    public sealed class RewardGold
    {
        /// <summary>Gold that the rewards of all floors add up to.</summary>
        public int totalGoldExpectGain;
        public float worldScaling;
    }

    public sealed class EnemyTier2
    {
        /// <summary>Percentages.</summary>
        public float spawnBaseChance, spawnBaseIncreasePerRoom;
        public float maxBase, maxBaseIncreasePerRoom;
    }

    public sealed class EnemyScaling
    {
        public float attackScaling = 1, hpScaling = 1;
    }

    public string name = "";
    /// <summary>Highest number of floors to choose from.</summary>
    public int limitOption = 3;
    public int maxTier3Count, maxCommanderCount = 1;
    public int setLayoutInfo, setLootInfo;
    public List<int> chainTypeInfos = [];
    public RewardGold levelRewardGoldInfo = new();
    public EnemyTier2 enemyTier2Info = new();
    public EnemyScaling enemyScalingInfo = new();
}

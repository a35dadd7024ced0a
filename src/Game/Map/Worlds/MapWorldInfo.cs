namespace Wickward.Game;

/// <summary>One world: how its floors are drawn, and what its enemies and its gold are like.</summary>
public sealed class MapWorldInfo
{
    public sealed class RewardGold
    {
        /// <summary>What the rewards of all floors come to, together.</summary>
        public int totalGoldExpectGain;
        public float worldScaling;
    }

    public sealed class EnemyTier2
    {
        /// <summary>In percent.</summary>
        public float spawnBaseChance, spawnBaseIncreasePerRoom;
        public float maxBase, maxBaseIncreasePerRoom;
    }

    public sealed class EnemyScaling
    {
        public float attackScaling = 1, hpScaling = 1;
    }

    public string name = "";
    /// <summary>Floors from which the player chooses, at most.</summary>
    public int limitOption = 3;
    public int maxTier3Count, maxCommanderCount = 1;
    public int setLayoutInfo, setLootInfo;
    public List<int> chainTypeInfos = [];
    public RewardGold levelRewardGoldInfo = new();
    public EnemyTier2 enemyTier2Info = new();
    public EnemyScaling enemyScalingInfo = new();
}

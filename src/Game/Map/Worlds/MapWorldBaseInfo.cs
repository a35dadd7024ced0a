namespace Wickward.Game;

/// <summary>Enemies, gold and commanders of the first world, and what each further world adds.</summary>
public sealed class MapWorldBaseInfo
{
    public int worldLevelBaseGoldDrop;
    public float worldScalingFactorForEnemyTier2;
    public int baseEnemyMinLevel = 1, baseEnemyMaxLevel = 20, worldEnemyLevelStep = 20;
    public int maxCommanderOnFirstWorld = 1;
    public float scalingFactorCommanderSpawnRateCombatPlus, scalingFactorCommanderSpawnRateCombat;
}

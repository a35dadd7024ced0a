namespace Wickward.Game;

/// <summary>Strength of enemies and traps by difficulty, world and floor, and the chances of stronger enemies.</summary>
static class MapEnemyStatsLogic
{
    /// <summary>Levels by which a boss is above the other enemies of its world.</summary>
    public const int BossLead = 15;

    public static int m_minEnemyLevelOnCurrentWorld { get; private set; }
    public static int m_maxEnemyLevelOnCurrentWorld { get; private set; }
    public static int m_currentEnemyLevel { get; private set; }

    static MapWorldInfo World => MapModel.config.GetWorldInfo(MapRunnerModel.m_currentWorldIndex) ?? new();
    static int Floor => MapWorldModel.m_currentWorldLevelIndex;

    /// <summary>Calculates the level of enemies, which rises from the first floor of a world to its boss.</summary>
    public static void CalculateEnemyLevel()
    {
        var (steps, worlds) = (MapModel.config.completeGameBaseInfo, MapModel.config.worldBaseInfo);
        var offset = steps.enemyLevelScalingForCompleteGame * steps.enemyLevelStepForCompleteGame * MapModel.m_currentCompleteGameTime + MapRunnerModel.m_currentWorldIndex * worlds.worldEnemyLevelStep;
        var added = (int)Math.Round((double)offset, MidpointRounding.ToEven);
        var (min, max) = (worlds.baseEnemyMinLevel + added, worlds.baseEnemyMaxLevel + added);
        var boss = Math.Max(MapWorldModel.GetBossLevelIndex(), Floor);
        (m_minEnemyLevelOnCurrentWorld, m_maxEnemyLevelOnCurrentWorld) = (min, max);
        m_currentEnemyLevel = (int)MathF.Floor((Floor + 1f) * (max - min) / (boss + 1f) + min);
    }

    /// <summary>Damage of a trap on this floor, a little below the base value on the first levels.</summary>
    public static int GetTrapDamage(int baseDamage) => (int)MathF.Floor((GameAssetManager.api.gameConfig.trapDamageScaling * (m_currentEnemyLevel - 2.5f) + 1) * baseDamage);

    public static float GetEnemyTier2SpawnChance()
    {
        var tier = World.enemyTier2Info;
        return tier.spawnBaseChance / 100 * (MapModel.config.worldBaseInfo.worldScalingFactorForEnemyTier2 * MapRunnerModel.m_currentWorldIndex + (tier.spawnBaseIncreasePerRoom / 100 * Floor + 1));
    }

    public static int GetMaxEnemyTier2InRoom()
    {
        var tier = World.enemyTier2Info;
        return (int)Math.Round((double)(tier.maxBase * (tier.maxBaseIncreasePerRoom * Floor + 1)), MidpointRounding.ToEven);
    }

    public static int GetCurrentWorldMaxCommanderCount() => World.maxCommanderCount;
    public static (float attack, float hp) GetEnemyScaling() => (World.enemyScalingInfo.attackScaling, World.enemyScalingInfo.hpScaling);
}

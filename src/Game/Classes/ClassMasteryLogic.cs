namespace Wickward.Game;

/// <summary>Ranks of mastery: the experience they need, what a kill brings, and what they add to the hero's stats.</summary>
static class ClassMasteryLogic
{
    static readonly LevelModifiers s_ranks = new(StatSource.Mastery, 1);

    static ClassMasteryConfigObject Config => ClassModel.config.masteryConfig;

    public static int CalculateExpAtLevel(int level) =>
        100 * (int)MathF.Floor((float)(1933.33 * level + (116.67 * Math.Pow(level, 3) + 450 * Math.Pow(level, 2))) / 100);

    public static int CalculateTotalExpAtLevel(int level)
    {
        var sum = 0;
        for (var i = 1; i <= level; i++) sum += CalculateExpAtLevel(i);
        return sum;
    }

    /// <summary>Rank by experience without an upper limit, for displays and effects.</summary>
    public static int ConvertExpToLevel(int exp)
    {
        var level = 0;
        while ((exp -= CalculateExpAtLevel(level + 1)) >= 0) level++;
        return level;
    }

    /// <summary>Rank of a class, up to the highest.</summary>
    public static int GetRank(int classId) => RankWith(ClassMasteryModel.GetTotalMasteryExp(classId));
    public static int RankWith(int exp) => Math.Min(ConvertExpToLevel(exp), Config.masteryMaxLevel);

    /// <summary>Progress to the next rank as text, and as a share for bars.</summary>
    public static (string numbers, float share) TellProgress(int exp)
    {
        var rank = ConvertExpToLevel(exp);
        if (rank >= Config.masteryMaxLevel) return (Texts.Get("stat-info-max"), 1);
        var (gained, need) = (exp - CalculateTotalExpAtLevel(rank), CalculateExpAtLevel(rank + 1));
        return ($"{ModuleStringUtils.CoinToString(gained)}/{ModuleStringUtils.CoinToString(need)}", (float)gained / need);
    }

    /// <summary>Experience for a kill: less from monsters of low level, and less at higher ranks.</summary>
    public static int GetExpFromMonster(int monsterLevel, int rank)
    {
        var (min, max) = (Config.minExpGainFromOneMonster, Config.maxExpGainFromOneMonster);
        var share = MathF.Pow(2.71828f, (1 - monsterLevel) * -0.03f) * (2 - (float)rank / Config.masteryMaxLevel);
        return (int)CharacterStatsBridge.GetOutputStat(OutputCharacterStatType.MasteryGain, Math.Clamp(share * (max - min) + min, min, max));
    }

    /// <summary>Adds the ranks of all classes to the hero's stats, whichever class is played.</summary>
    public static void ApplyClassMasteryStats() => s_ranks.Apply(Config.masteryInfos.Select(static info => (info.PerRank, GetRank(info.classType))));
}

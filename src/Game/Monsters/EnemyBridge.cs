namespace Wickward.Game;

/// <summary>The monsters as a whole: their numbers, and who fell in this run.</summary>
public static class EnemyBridge
{
    public static void Init(EnemyConfigObject config) => EnemyModel.Init(config);

    public static EnemyTypeBase GetMonsterBaseStat(string species, int extendId)
    {
        if (EnemyModel.Find(species, extendId) is { } type) return type;
        Log.Error($"no species '{species}' of rank {extendId + 1}: {species}.enemy.json is missing");
        return new() { speciesName = species, extendId = extendId, baseDamage = 10 };
    }

    /// <summary>Those that can come, by the name of their template.</summary>
    public static IEnumerable<string> GetSpecies() => EnemyModel.Species;

    /// <summary>By the numbers that saved games keep.</summary>
    public static EnemyTypeBase? GetEnemyTypeBase(int id, int extendId) => EnemyModel.Find(id, extendId);

    /// <summary>Gold grows by this share with every level.</summary>
    public static float GoldDropLevelScale => EnemyModel.config.goldDropLevelScale;

    public static int GetMonsterScaledHP(float baseStat, float additionalModifier) =>
        Math.Max((int)MathF.Ceiling(Scaled(EnemyModel.config.hp, baseStat * additionalModifier)), 1);

    public static int GetMonsterScaledAttack(float baseStat, float additionalModifier) =>
        (int)MathF.Ceiling(Scaled(EnemyModel.config.attack, baseStat * additionalModifier));

    static float Scaled(EnemyConfigObject.Growth growth, float value)
    {
        var place = MapProgress.Now;
        return growth.At(place) * value + growth.constant * (place.chapterIndex + 1);
    }

    public static void UpdateEnemyWorldDeadLevelData(BridgeEnemyWorldDeadDeadData deadData, int levelDied) =>
        EnemyModel.Note(new(deadData.enemyId, deadData.enemyExtendId, levelDied));
    public static void ApplyEnemyWorldDeadLevelData(int worldIndex) => EnemyModel.Commit(worldIndex);
    public static void ClearEnemyWorldDead() => EnemyModel.Clear();
    public static IReadOnlyDictionary<int, EnemyWorldDeadSaveData> GetEnemyWorldDeadSaveDataDic() => EnemyModel.worldDead;
    public static SpriteFrame? GetEnemyCompletePanelSprite(int id, int extendId) =>
        EnemyModel.Find(id, extendId) is { } type ? Pictures.Find($"face-{type.speciesName}-{extendId}") : null;
}

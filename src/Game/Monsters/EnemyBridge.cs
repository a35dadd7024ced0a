namespace Wickward.Game;

/// <summary>The monsters as a whole: their numbers, and who fell in this run.</summary>
public static class EnemyBridge
{
    public static void Init(EnemyConfigObject config) => EnemyModel.Init(config);

    public static EnemyTypeBase GetMonsterBaseStat(int id, int extendId)
    {
        if (EnemyModel.config.GetEnemyTypeBase(id, extendId) is { } type) return type;
        Log.Error($"no enemy {id} in variant {extendId}");
        return new() { id = id, extendId = extendId, baseDamage = 10 };
    }

    public static int GetMonsterScaledHP(float baseStat, float additionalModifier) =>
        Math.Max((int)MathF.Ceiling(Scaled(EnemyModel.config.hp, baseStat * additionalModifier)), 1);

    public static int GetMonsterScaledAttack(float baseStat, float additionalModifier) =>
        (int)MathF.Ceiling(Scaled(EnemyModel.config.attack, baseStat * additionalModifier));

    static float Scaled(EnemyConfigObject.Growth growth, float value)
    {
        var place = ModuleBridge.GetCurrentChapterStageInGameData();
        return growth.At(place) * value + growth.constant * (place.chapterIndex + 1);
    }

    public static void UpdateEnemyWorldDeadLevelData(BridgeEnemyWorldDeadDeadData deadData, int levelDied) =>
        EnemyModel.Note(new(deadData.enemyId, deadData.enemyExtendId, levelDied));
    public static void ApplyEnemyWorldDeadLevelData(int worldIndex) => EnemyModel.Commit(worldIndex);
    public static void ClearEnemyWorldDead() => EnemyModel.Clear();
    public static IReadOnlyDictionary<int, EnemyWorldDeadSaveData> GetEnemyWorldDeadSaveDataDic() => EnemyModel.worldDead;
    public static SpriteFrame? GetEnemyCompletePanelSprite(int id, int extendId) => null;
}

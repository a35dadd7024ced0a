namespace Wickward.Game;

/// <summary>The monsters as a whole: their numbers, and who fell in this run.</summary>
public static class EnemyBridge
{
    public static void Init(EnemyConfigObject config) => EnemyModel.Init(config);

    /// <summary>Numbers of one rank of a species, before the way through the game multiplies them.</summary>
    public static EnemyTypeBase GetMonsterBaseStat(string species, int extendId)
    {
        if (EnemyModel.Find(species, extendId) is { } type) return type;
        Log.Error($"no species '{species}' of rank {extendId + 1}: {species}.enemy.json is missing");
        return new() { speciesName = species, extendId = extendId, baseDamage = 10 };
    }

    /// <summary>Species that can come into rooms, by the name of their template.</summary>
    public static IEnumerable<string> GetSpecies() => EnemyModel.Species;

    /// <summary>Numbers of a species by the ids that saved games keep; null when there is none.</summary>
    public static EnemyTypeBase? GetEnemyTypeBase(int id, int extendId) => EnemyModel.Find(id, extendId);

    /// <summary>Share by which gold grows with every level.</summary>
    public static float GoldDropLevelScale => EnemyModel.config.goldDropLevelScale;

    /// <summary>Health that a plain number comes to at this place of the game, at least 1.</summary>
    public static int GetMonsterScaledHP(float baseStat, float additionalModifier) =>
        Math.Max((int)MathF.Ceiling(Scaled(EnemyModel.config.hp, baseStat * additionalModifier)), 1);

    /// <summary>Damage that a plain number comes to at this place of the game.</summary>
    public static int GetMonsterScaledAttack(float baseStat, float additionalModifier) =>
        (int)MathF.Ceiling(Scaled(EnemyModel.config.attack, baseStat * additionalModifier));

    static float Scaled(EnemyConfigObject.Growth growth, float value)
    {
        var place = MapProgress.Now;
        return growth.At(place) * value + growth.constant * (place.chapterIndex + 1);
    }

    /// <summary>Notes a kill on the current floor.</summary>
    public static void UpdateEnemyWorldDeadLevelData(BridgeEnemyWorldDeadDeadData deadData, int levelDied) =>
        EnemyModel.Note(new(deadData.enemyId, deadData.enemyExtendId, levelDied));
    /// <summary>Keeps the kills of a floor that is over, for the picture at the end of the run.</summary>
    public static void ApplyEnemyWorldDeadLevelData(int worldIndex) => EnemyModel.Commit(worldIndex);
    /// <summary>Forgets all kills, for a new run.</summary>
    public static void ClearEnemyWorldDead() => EnemyModel.Clear();
    /// <summary>Kills of this run, by world.</summary>
    public static IReadOnlyDictionary<int, EnemyWorldDeadSaveData> GetEnemyWorldDeadSaveDataDic() => EnemyModel.worldDead;
    /// <summary>Picture of a monster for the end of a run.</summary>
    public static SpriteFrame? GetEnemyCompletePanelSprite(int id, int extendId) =>
        EnemyModel.Find(id, extendId) is { } type ? Pictures.Find($"face-{type.speciesName}-{extendId}") : null;
}

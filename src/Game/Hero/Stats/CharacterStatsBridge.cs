namespace Wickward.Game;

/// <summary>The hero's stats: who changes them, and what they come to.</summary>
public static class CharacterStatsBridge
{
    public static void Init(CharacterStatsConfig config)
    {
        CharacterStatsModel.Init(config);
        GenericModifierTally.Load();
        EquipmentBridge.RegisterModifiers();
    }

    public static float BaseCritDamage => CharacterStatsModel.statsConfig.BaseCritDamage;
    public static float DamageReductionScaling => CharacterStatsModel.statsConfig.DamageReductionScaling;

    public static void AddModifierProvider(IModifierProvider provider, bool reCalculate) => CharacterStatsController.AddModifierProvider(provider, reCalculate);
    /// <summary>One that the run remembers: it comes back when a run that was broken off goes on.</summary>
    public static void AddGenericModifierProvider(IModifierProvider provider, int genericModifierId, bool reCalculate)
    {
        UpdateGenericModifierApplied(genericModifierId);
        AddModifierProvider(provider, reCalculate);
    }

    public static void RemoveModifierProvider(IModifierProvider provider, bool reCalculate) => CharacterStatsController.RemoveModifierProvider(provider, reCalculate);
    public static void CalculateBaseStats() => CharacterStatsController.CalculateBaseStats();
    public static void CalculateOutputStats() => CharacterStatsController.CalculateOutputStats();
    public static void ReCalculateAllStats() => CharacterStatsController.ReCalculateAllStats();

    public static float GetDefaultBaseStat(BaseCharacterStatType statType) => CharacterStatsModel.statsConfig.GetDefault(statType);

    public static float GetBaseStat(BaseCharacterStatType statType, params ReadOnlySpan<StatSource> excludeSource) =>
        CharacterStatsModel.Base(statType, WeaponBridge.GetCurrentWeaponId(), excludeSource);

    public static float GetOutputStat(OutputCharacterStatType statType, float baseStat, params ReadOnlySpan<StatSource> excludeSource) =>
        CharacterStatsModel.Output(statType, WeaponBridge.GetCurrentWeaponId(), baseStat, excludeSource);

    /// <summary>What something would be with one more who changes stats. Nobody hears of it.</summary>
    public static float With(IModifierProvider provider, Func<float> read)
    {
        CharacterStatsModel.Add(provider);
        Calculate(provider);
        var value = read();
        CharacterStatsModel.Remove(provider);
        Calculate(provider);
        return value;
    }

    static void Calculate(IModifierProvider provider)
    {
        CharacterStatsModel.Calculate(provider.GetAllBaseStats());
        CharacterStatsModel.Calculate(provider.GetAllOutputStats());
    }

    /// <summary>As it would be with another weapon in hand.</summary>
    public static float GetOutputStatWith(int weaponId, OutputCharacterStatType statType, BaseCharacterStatType baseOn, params ReadOnlySpan<StatSource> excludeSource) =>
        CharacterStatsModel.Output(statType, weaponId, CharacterStatsModel.Base(baseOn, weaponId, excludeSource), excludeSource);

    /// <summary>As it is at home, without what a run brings.</summary>
    public static float GetPermanentBaseStat(BaseCharacterStatType statType, int weaponId, params ReadOnlySpan<StatSource> excludeSource) =>
        CharacterStatsModel.Base(statType, weaponId, excludeSource, StatSource.Research);

    /// <summary>What whoever goes next begins with, his class included.</summary>
    public static float GetBaseStatAtStart(BaseCharacterStatType statType, int weaponId) =>
        CharacterStatsModel.Base(statType, weaponId, [StatSource.Trait, StatSource.Relic, StatSource.Event, StatSource.Buff]);

    public static float GetPermanentOutputStat(OutputCharacterStatType statType, int weaponId, float baseStat, params ReadOnlySpan<StatSource> excludeSource) =>
        CharacterStatsModel.Output(statType, weaponId, baseStat, excludeSource, StatSource.Research);

    public static float GetIngameMultiplicativeOutputModifier(OutputCharacterStatType statType, params ReadOnlySpan<StatSource> excludeSource) =>
        1 + CharacterStatsModel.OutputChange(statType, excludeSource).Multiply;

    public static float GetIngameAdditiveOutputModifier(OutputCharacterStatType statType, params ReadOnlySpan<StatSource> excludeSource) =>
        CharacterStatsModel.OutputChange(statType, excludeSource).Add;

    public static List<IModifierProvider> GetActiveOutputStatProviders(OutputCharacterStatType statType) =>
        CharacterStatsModel.allModifierProviders.FindAll(p => p.GetAdditiveOutputValue(statType) != 0 || p.GetMultiplicativeOutputValue(statType) != 0);

    public static SpriteFrame? GetBaseStatIcon(BaseCharacterStatType stat) => CharacterStatsModel.statsConfig.GetBaseStatIcon(stat);
    public static string GetBaseStatName(BaseCharacterStatType stat) => Texts.Get(CharacterStatsModel.statsConfig.GetBaseStatName(stat));
    public static SpriteFrame? GetOutputStatIcon(OutputCharacterStatType stat) => CharacterStatsModel.statsConfig.GetOutputStatIcon(stat);

    public static GenericModifierTypeBase? GetGenericModifier(int id) => CharacterStatsModel.statsConfig.GetGenericModifier(id);
    public static void UpdateGenericModifierApplied(int modifierId) => GenericModifierTally.Count(modifierId);
    public static void SaveGenericModifierApplied() => GenericModifierTally.Save();
    public static void CleanGenericModifierApplied() => GenericModifierTally.Clean();
    public static void AppliedGenericModifierOnContinueSaveGame() => GenericModifierTally.ApplySaved();

    /// <summary>Everybody but the weapons goes: a new character begins.</summary>
    public static void ClearAllGenericModifiers()
    {
        // Who hears of one leaving may take others along.
        var providers = CharacterStatsModel.allModifierProviders;
        while (providers.Count > 0) RemoveModifierProvider(providers[^1], true);
    }
}

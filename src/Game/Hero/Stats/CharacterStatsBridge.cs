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

    /// <summary>Factor of a critical hit before anything changes it.</summary>
    public static float BaseCritDamage => CharacterStatsModel.statsConfig.BaseCritDamage;
    /// <summary>Factor by which a critical hit of the hero is stronger than a plain one.</summary>
    public static float CriticalFactor => GetOutputStat(OutputCharacterStatType.CriticalDamage, BaseCritDamage);
    /// <summary>Worth of a point of armour: 1 divided by this is the armour that halves a hit.</summary>
    public static float DamageReductionScaling => CharacterStatsModel.statsConfig.DamageReductionScaling;

    /// <summary>Adds something that changes stats. With <paramref name="reCalculate"/> listeners to single stats hear of it, too.</summary>
    public static void AddModifierProvider(IModifierProvider provider, bool reCalculate) => CharacterStatsController.AddModifierProvider(provider, reCalculate);
    /// <summary>Adds a change that the run remembers: it comes back when a run that was broken off goes on.</summary>
    public static void AddGenericModifierProvider(IModifierProvider provider, int genericModifierId, bool reCalculate)
    {
        UpdateGenericModifierApplied(genericModifierId);
        AddModifierProvider(provider, reCalculate);
    }

    public static void RemoveModifierProvider(IModifierProvider provider, bool reCalculate) => CharacterStatsController.RemoveModifierProvider(provider, reCalculate);
    /// <summary>Works out all primary stats anew, and tells everybody who shows stats.</summary>
    public static void CalculateBaseStats() => CharacterStatsController.CalculateBaseStats();
    /// <summary>Works out all derived stats anew, and tells everybody who shows stats.</summary>
    public static void CalculateOutputStats() => CharacterStatsController.CalculateOutputStats();
    public static void ReCalculateAllStats() => CharacterStatsController.ReCalculateAllStats();

    /// <summary>The stat before anything changes it.</summary>
    public static float GetDefaultBaseStat(BaseCharacterStatType statType) => CharacterStatsModel.statsConfig.GetDefault(statType);

    /// <summary>The stat as it is now, with the weapon in hand and without the excluded sources.</summary>
    public static float GetBaseStat(BaseCharacterStatType statType, params ReadOnlySpan<StatSource> excludeSource) =>
        CharacterStatsModel.Base(statType, WeaponBridge.GetCurrentWeaponId(), excludeSource);

    /// <summary>What a base value comes to with every change of this derived stat, for the weapon in hand.</summary>
    public static float GetOutputStat(OutputCharacterStatType statType, float baseStat, params ReadOnlySpan<StatSource> excludeSource) =>
        CharacterStatsModel.Output(statType, WeaponBridge.GetCurrentWeaponId(), baseStat, excludeSource);

    /// <summary>Reads a value as it would be with one more provider. Listeners hear nothing of it.</summary>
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

    /// <summary>The derived stat as it would be with another weapon in hand.</summary>
    public static float GetOutputStatWith(int weaponId, OutputCharacterStatType statType, BaseCharacterStatType baseOn, params ReadOnlySpan<StatSource> excludeSource) =>
        CharacterStatsModel.Output(statType, weaponId, CharacterStatsModel.Base(baseOn, weaponId, excludeSource), excludeSource);

    /// <summary>The stat as it is at home, without what a run brings.</summary>
    public static float GetPermanentBaseStat(BaseCharacterStatType statType, int weaponId, params ReadOnlySpan<StatSource> excludeSource) =>
        CharacterStatsModel.Base(statType, weaponId, excludeSource, StatSource.Research);

    /// <summary>The derived stat as it is at home, without what a run brings.</summary>
    public static float GetPermanentOutputStat(OutputCharacterStatType statType, int weaponId, float baseStat, params ReadOnlySpan<StatSource> excludeSource) =>
        CharacterStatsModel.Output(statType, weaponId, baseStat, excludeSource, StatSource.Research);

    /// <summary>Factor that everything but equipment applies to a derived stat.</summary>
    public static float GetIngameMultiplicativeOutputModifier(OutputCharacterStatType statType, params ReadOnlySpan<StatSource> excludeSource) =>
        1 + CharacterStatsModel.OutputChange(statType, excludeSource).Multiply;

    /// <summary>Amount that everything but equipment adds to a derived stat.</summary>
    public static float GetIngameAdditiveOutputModifier(OutputCharacterStatType statType, params ReadOnlySpan<StatSource> excludeSource) =>
        CharacterStatsModel.OutputChange(statType, excludeSource).Add;

    /// <summary>Everything but equipment that changes this derived stat now.</summary>
    public static List<IModifierProvider> GetActiveOutputStatProviders(OutputCharacterStatType statType) =>
        CharacterStatsModel.allModifierProviders.FindAll(p => p.GetAdditiveOutputValue(statType) != 0 || p.GetMultiplicativeOutputValue(statType) != 0);

    public static SpriteFrame? GetBaseStatIcon(BaseCharacterStatType stat) => CharacterStatsModel.statsConfig.GetBaseStatIcon(stat);
    public static string GetBaseStatName(BaseCharacterStatType stat) => Texts.Get(CharacterStatsModel.statsConfig.GetBaseStatName(stat));
    public static SpriteFrame? GetOutputStatIcon(OutputCharacterStatType stat) => CharacterStatsModel.statsConfig.GetOutputStatIcon(stat);

    /// <summary>Entry of the catalogue of stat changes that a run can bring; null when there is none.</summary>
    public static GenericModifierTypeBase? GetGenericModifier(int id) => CharacterStatsModel.statsConfig.GetGenericModifier(id);
    /// <summary>Counts a change of the catalogue as taken in this run.</summary>
    public static void UpdateGenericModifierApplied(int modifierId) => GenericModifierTally.Count(modifierId);
    /// <summary>Saves the counted changes with the run.</summary>
    public static void SaveGenericModifierApplied() => GenericModifierTally.Save();
    /// <summary>Forgets the counted changes, for a new run.</summary>
    public static void CleanGenericModifierApplied() => GenericModifierTally.Clean();
    /// <summary>Applies the saved changes again when a run goes on.</summary>
    public static void AppliedGenericModifierOnContinueSaveGame() => GenericModifierTally.ApplySaved();

    /// <summary>Removes every provider but equipment, for a new character.</summary>
    public static void ClearAllGenericModifiers()
    {
        // Listeners to one removal may remove others, so this is no loop over the list.
        var providers = CharacterStatsModel.allModifierProviders;
        while (providers.Count > 0) RemoveModifierProvider(providers[^1], true);
    }
}

namespace Wickward.Game;

/// <summary>Changes the stat model and tells who shows it.</summary>
public static class CharacterStatsController
{
    public static Signal updateAllStatsEvent = new();
    public static Signal<BaseCharacterStatType> updateBaseStatEvent = new();
    public static Signal<OutputCharacterStatType> updateOutputStatEvent = new();
    public static Signal updateGoldModifierBaseStatEvent = new();
    public static Signal updateArmorModifierBaseStatEvent = new();
    public static Signal updateMaxHPModifierOutputStatEvent = new();
    public static Signal<IModifierProvider> addModifierEvent = new();
    public static Signal<IModifierProvider> removeModifierEvent = new();
    public static Signal updateModifierEvent = new();

    public static void AddModifierProvider(IModifierProvider provider, bool reCalculate)
    {
        CharacterStatsModel.Add(provider);
        Changed(provider, reCalculate, addModifierEvent);
    }

    public static void RemoveModifierProvider(IModifierProvider provider, bool reCalculate)
    {
        CharacterStatsModel.Remove(provider);
        Changed(provider, reCalculate, removeModifierEvent);
    }

    /// <summary>Works out the stats that a provider changes. Listeners to single stats hear of it only if asked for.</summary>
    static void Changed(IModifierProvider provider, bool tellEachStat, Signal<IModifierProvider> told)
    {
        var (baseStats, outputStats) = (provider.GetAllBaseStats(), provider.GetAllOutputStats());
        CharacterStatsModel.Calculate(baseStats);
        CharacterStatsModel.Calculate(outputStats);
        told.Raise(provider);
        if (tellEachStat)
        {
            foreach (var stat in baseStats)
            {
                updateBaseStatEvent.Raise(stat);
                if (stat == BaseCharacterStatType.Armor) updateArmorModifierBaseStatEvent.Raise();
                else if (stat == BaseCharacterStatType.GoldGain) updateGoldModifierBaseStatEvent.Raise();
            }
            foreach (var stat in outputStats)
            {
                updateOutputStatEvent.Raise(stat);
                if (stat == OutputCharacterStatType.MaxHP) updateMaxHPModifierOutputStatEvent.Raise();
            }
        }
        updateModifierEvent.Raise();
    }

    public static void CalculateBaseStats()
    {
        CharacterStatsModel.Calculate((IReadOnlyList<BaseCharacterStatType>?)null);
        updateAllStatsEvent.Raise();
    }

    public static void CalculateOutputStats()
    {
        CharacterStatsModel.Calculate((IReadOnlyList<OutputCharacterStatType>?)null);
        updateAllStatsEvent.Raise();
    }

    public static void ReCalculateAllStats()
    {
        CharacterStatsModel.Calculate((IReadOnlyList<BaseCharacterStatType>?)null);
        CalculateOutputStats();
        updateModifierEvent.Raise();
    }
}

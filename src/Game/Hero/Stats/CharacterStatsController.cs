namespace Wickward.Game;

/// <summary>Changes the stat model and tells who shows it.</summary>
public static class CharacterStatsController
{
    public static event Action? updateAllStatsEvent;
    public static event Action<BaseCharacterStatType>? updateBaseStatEvent;
    public static event Action<OutputCharacterStatType>? updateOutputStatEvent;
    public static event Action? updateGoldModifierBaseStatEvent;
    public static event Action? updateArmorModifierBaseStatEvent;
    public static event Action? updateMaxHPModifierOutputStatEvent;
    public static event Action<IModifierProvider>? addModifierEvent;
    public static event Action<IModifierProvider>? removeModifierEvent;
    public static event Action? updateModifierEvent;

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

    /// <summary>The stats themselves always follow; those who show single ones hear of it only when asked for.</summary>
    static void Changed(IModifierProvider provider, bool tellEachStat, Action<IModifierProvider>? told)
    {
        var (baseStats, outputStats) = (provider.GetAllBaseStats(), provider.GetAllOutputStats());
        CharacterStatsModel.Calculate(baseStats);
        CharacterStatsModel.Calculate(outputStats);
        Events.Raise(told, provider);
        if (tellEachStat)
        {
            foreach (var stat in baseStats)
            {
                Events.Raise(updateBaseStatEvent, stat);
                if (stat == BaseCharacterStatType.Armor) Events.Raise(updateArmorModifierBaseStatEvent);
                else if (stat == BaseCharacterStatType.GoldGain) Events.Raise(updateGoldModifierBaseStatEvent);
            }
            foreach (var stat in outputStats)
            {
                Events.Raise(updateOutputStatEvent, stat);
                if (stat == OutputCharacterStatType.MaxHP) Events.Raise(updateMaxHPModifierOutputStatEvent);
            }
        }
        Events.Raise(updateModifierEvent);
    }

    public static void CalculateBaseStats()
    {
        CharacterStatsModel.Calculate((IReadOnlyList<BaseCharacterStatType>?)null);
        Events.Raise(updateAllStatsEvent);
    }

    public static void CalculateOutputStats()
    {
        CharacterStatsModel.Calculate((IReadOnlyList<OutputCharacterStatType>?)null);
        Events.Raise(updateAllStatsEvent);
    }

    public static void ReCalculateAllStats()
    {
        CharacterStatsModel.Calculate((IReadOnlyList<BaseCharacterStatType>?)null);
        CalculateOutputStats();
        Events.Raise(updateModifierEvent);
    }
}

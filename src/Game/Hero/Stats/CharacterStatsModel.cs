namespace Wickward.Game;

/// <summary>Everything that changes the hero's stats, and what they come to. Only the sums of each source are kept; answers are worked out from them.</summary>
static class CharacterStatsModel
{
    static readonly BaseCharacterStatType[] s_allBase = Enum.GetValues<BaseCharacterStatType>();
    static readonly OutputCharacterStatType[] s_allOutput = Enum.GetValues<OutputCharacterStatType>();
    static readonly StatCells s_base = new(0, (int)BaseCharacterStatType.None), s_output = new((int)OutputCharacterStatType.None, (int)OutputCharacterStatType.EffectDuration);

    public static CharacterStatsConfig statsConfig { get; private set; } = new();
    public static List<IModifierProvider> allModifierProviders { get; } = [];
    static readonly List<EquipmentModifierProvider> s_equipment = [];

    public static void Init(CharacterStatsConfig config)
    {
        statsConfig = config;
        allModifierProviders.Clear();
        s_equipment.Clear();
        s_base.Clear();
        s_output.Clear();
    }

    public static void Add(IModifierProvider provider)
    {
        if (provider is EquipmentModifierProvider gear) s_equipment.Add(gear);
        else allModifierProviders.Add(provider);
    }

    public static void Remove(IModifierProvider provider)
    {
        if (provider is EquipmentModifierProvider gear) s_equipment.Remove(gear);
        else allModifierProviders.Remove(provider);
    }

    public static void CalculateAll()
    {
        Calculate(s_allBase);
        Calculate(s_allOutput);
    }

    public static void Calculate(IReadOnlyList<BaseCharacterStatType>? stats = null)
    {
        foreach (var stat in stats ?? s_allBase)
            for (var source = StatSource.Mastery; source <= StatSource.Class; source++)
            {
                var (add, multiply) = (0f, 0f);
                foreach (var provider in allModifierProviders)
                {
                    if (provider.GetStatSource() != source) continue;
                    add += provider.GetAdditiveValue(stat);
                    multiply += provider.GetMultiplicativeValue(stat);
                }
                s_base.Set((int)stat, source, add, multiply);
            }
    }

    public static void Calculate(IReadOnlyList<OutputCharacterStatType>? stats)
    {
        foreach (var stat in stats ?? s_allOutput)
            for (var source = StatSource.Mastery; source <= StatSource.Class; source++)
            {
                var (add, multiply) = (0f, 0f);
                foreach (var provider in allModifierProviders)
                {
                    if (provider.GetStatSource() != source) continue;
                    add += provider.GetAdditiveOutputValue(stat);
                    multiply += provider.GetMultiplicativeOutputValue(stat);
                }
                s_output.Set((int)stat, source, add, multiply);
            }
    }

    /// <summary>The stat with the given weapon in hand; <paramref name="upTo"/> leaves out what only a run brings.</summary>
    public static float Base(BaseCharacterStatType stat, int weaponId, ReadOnlySpan<StatSource> without, StatSource upTo = StatSource.Class) =>
        Gear(weaponId) is { } gear
            ? s_base.Apply((int)stat, statsConfig.GetDefault(stat), gear.GetAdditiveValue(stat), gear.GetMultiplicativeValue(stat), without, upTo) : 1;

    public static float Output(OutputCharacterStatType stat, int weaponId, float value, ReadOnlySpan<StatSource> without, StatSource upTo = StatSource.Class) =>
        Gear(weaponId) is { } gear
            ? s_output.Apply((int)stat, value, gear.GetAdditiveOutputValue(stat), gear.GetMultiplicativeOutputValue(stat), without, upTo) : 1;

    public static (float Add, float Multiply) OutputChange(OutputCharacterStatType stat, ReadOnlySpan<StatSource> without) => s_output.Sum((int)stat, without);

    static EquipmentModifierProvider? Gear(int weaponId)
    {
        foreach (var gear in s_equipment) if (gear.m_weaponType == weaponId) return gear;
        Log.ErrorOnce($"no equipment of type index {weaponId} is equipped");
        return null;
    }
}

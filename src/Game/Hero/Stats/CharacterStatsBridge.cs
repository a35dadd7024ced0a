namespace Wickward.Game;

/// <summary>The hero's stats: who changes them, and what they come to.</summary>
public static partial class CharacterStatsBridge
{
    public static float BaseCritDamage => 1.2f;
    public static float DamageReductionScaling => 0.03f;

    public static void AddModifierProvider(IModifierProvider provider, bool reCalculate) => Unbuilt.Note("stat model");
    public static void RemoveModifierProvider(IModifierProvider provider, bool reCalculate) { }
    public static void CalculateBaseStats() { }
    public static void CalculateOutputStats() { }
    public static void ReCalculateAllStats() { }
    public static float GetBaseStat(BaseCharacterStatType statType, params ReadOnlySpan<StatSource> excludeSource) => GetDefaultBaseStat(statType);
    public static float GetDefaultBaseStat(BaseCharacterStatType statType) => statType switch
    {
        BaseCharacterStatType.Vitality => 100,
        BaseCharacterStatType.Strengh => 20,
        BaseCharacterStatType.Intelligent => 10,
        BaseCharacterStatType.CriticalChance => 0.05f,
        BaseCharacterStatType.SuperCriticalDamage => 1.5f,
        BaseCharacterStatType.SuperCritChance => 0.02f,
        BaseCharacterStatType.DefaultKnockback => 8,
        BaseCharacterStatType.ImmunityTime or BaseCharacterStatType.MoveSpeed => 1,
        _ => 0,
    };
    public static float GetOutputStat(OutputCharacterStatType statType, float baseStat, params ReadOnlySpan<StatSource> excludeSource) => baseStat;
    public static float GetIngameMultiplicativeOutputModifier(OutputCharacterStatType statType, params ReadOnlySpan<StatSource> excludeSource) => 1;
    public static float GetIngameAdditiveOutputModifier(OutputCharacterStatType statType, params ReadOnlySpan<StatSource> excludeSource) => 0;
    public static IReadOnlyList<IModifierProvider> GetActiveOutputStatProviders(OutputCharacterStatType statType) => [];

    public static void UpdateGenericModifierApplied(int modifierId) { }
    public static void SaveGenericModifierApplied() { }
    public static void CleanGenericModifierApplied() { }
    public static void AppliedGenericModifierOnContinueSaveGame() { }
    public static void ClearAllGenericModifiers() { }
}

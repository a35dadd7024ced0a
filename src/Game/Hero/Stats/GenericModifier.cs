namespace Wickward.Game;

/// <summary>A bundle of stat changes that data describes: bottles, boosters, events, statuses, growing weapons.</summary>
public sealed class GenericModifier : IModifierProvider
{
    public List<BaseStatModifier> baseStatModifiers = [];
    public List<OutputStatModifier> outputStatModifiers = [];
    public int priority;
    public StatSource source = StatSource.Buff;

    public int GetPriority() => priority;
    public StatSource GetStatSource() => source;
    public IReadOnlyList<BaseCharacterStatType> GetAllBaseStats() => baseStatModifiers.ConvertAll(m => m.baseCharacterStatType);
    public IReadOnlyList<OutputCharacterStatType> GetAllOutputStats() => outputStatModifiers.ConvertAll(m => m.outputCharacterStatType);
    public float GetAdditiveValue(BaseCharacterStatType stat) => Find(stat)?.additiveValue ?? 0;
    public float GetMultiplicativeValue(BaseCharacterStatType stat) => Find(stat)?.multiplicativeValue ?? 0;
    public float GetAdditiveOutputValue(OutputCharacterStatType stat) => Find(stat)?.additiveValue ?? 0;
    public float GetMultiplicativeOutputValue(OutputCharacterStatType stat) => Find(stat)?.multiplicativeValue ?? 0;

    public bool HasModifier() => baseStatModifiers.Count + outputStatModifiers.Count > 0;
    public void RemoveMultiplicativeOutputValue(OutputCharacterStatType type) => outputStatModifiers.RemoveAll(m => m.outputCharacterStatType == type);

    /// <summary>The lists are its own, their entries are shared.</summary>
    public GenericModifier GetDeepCloneData() => new() { baseStatModifiers = [.. baseStatModifiers], outputStatModifiers = [.. outputStatModifiers], priority = priority, source = source };

    BaseStatModifier? Find(BaseCharacterStatType stat)
    {
        foreach (var modifier in baseStatModifiers) if (modifier.baseCharacterStatType == stat) return modifier;
        return null;
    }

    OutputStatModifier? Find(OutputCharacterStatType stat)
    {
        foreach (var modifier in outputStatModifiers) if (modifier.outputCharacterStatType == stat) return modifier;
        return null;
    }
}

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

    /// <summary>Copies the lists; their entries stay shared.</summary>
    public GenericModifier GetDeepCloneData() => new() { baseStatModifiers = [.. baseStatModifiers], outputStatModifiers = [.. outputStatModifiers], priority = priority, source = source };

    /// <summary>Adds another bundle so many times, keeping one entry for each stat.</summary>
    public void Add(GenericModifier other, int times)
    {
        foreach (var change in other.baseStatModifiers)
        {
            if (Find(change.baseCharacterStatType) is not { } known) baseStatModifiers.Add(known = new() { baseCharacterStatType = change.baseCharacterStatType });
            known.Addition(change, times);
        }
        foreach (var change in other.outputStatModifiers)
        {
            if (Find(change.outputCharacterStatType) is not { } known) outputStatModifiers.Add(known = new() { outputCharacterStatType = change.outputCharacterStatType });
            known.Addition(change, times);
        }
    }

    /// <summary>Text of the first change taken so many times: "+8" of an amount, "+6%" of a share. Empty without any.</summary>
    public string GainAt(int times)
    {
        StatModifier? first = baseStatModifiers.Count > 0 ? baseStatModifiers[0] : outputStatModifiers.Count > 0 ? outputStatModifiers[0] : null;
        if (first == null) return "";
        var isAmount = first.additiveValue >= 1;
        var gain = (first.additiveValue + first.multiplicativeValue) * times * (isAmount ? 1 : 100);
        return string.Create(ModuleStringUtils.Numbers, $"{(gain < 0 ? "" : "+")}{gain:0.##}{(isAmount ? "" : "%")}");
    }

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

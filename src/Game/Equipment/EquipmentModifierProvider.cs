namespace Wickward.Game;

/// <summary>Stats that the hero gets from the weapon in a slot.</summary>
public sealed class EquipmentModifierProvider(int weaponType) : IModifierProvider
{
    readonly List<BaseStatModifier> m_baseStatModifiers = [];
    readonly List<OutputStatModifier> m_outputStatModifiers = [];

    public int m_weaponType { get; } = weaponType;

    /// <summary>Calculates the stats anew. Call whenever the slot has changed.</summary>
    public void Refresh(EquipSlotData slot)
    {
        var (piece, rarity, eachRarity) = (EquipmentBridge.GetEquipmentInfo(slot.equipmentId), EquipmentBridge.GetRarityInHand(slot), EquipmentBridge.EachRarity);
        m_baseStatModifiers.Clear();
        m_outputStatModifiers.Clear();
        m_outputStatModifiers.Add(piece.GetAttackModifier(slot.level, rarity));
        for (var step = 0; step < rarity; step++)
        {
            m_baseStatModifiers.AddRange(eachRarity.baseStatModifiers);
            m_outputStatModifiers.AddRange(eachRarity.outputStatModifiers);
        }
        foreach (var perk in piece.rarityPerks)
        {
            if (perk.rarity > rarity) continue;
            m_baseStatModifiers.AddRange(perk.baseStatModifiers);
            m_outputStatModifiers.AddRange(perk.outputStatModifiers);
        }
    }

    public int GetPriority() => 0;
    public StatSource GetStatSource() => StatSource.Equipment;
    public IReadOnlyList<BaseCharacterStatType> GetAllBaseStats() => [.. m_baseStatModifiers.Select(m => m.baseCharacterStatType).Distinct()];
    public IReadOnlyList<OutputCharacterStatType> GetAllOutputStats() => [.. m_outputStatModifiers.Select(m => m.outputCharacterStatType).Distinct()];
    public float GetAdditiveValue(BaseCharacterStatType stat) => Sum(stat).Add;
    public float GetMultiplicativeValue(BaseCharacterStatType stat) => Sum(stat).Multiply;
    public float GetAdditiveOutputValue(OutputCharacterStatType stat) => Sum(stat).Add;
    public float GetMultiplicativeOutputValue(OutputCharacterStatType stat) => Sum(stat).Multiply;

    (float Add, float Multiply) Sum(BaseCharacterStatType stat)
    {
        var (add, multiply) = (0f, 0f);
        foreach (var m in m_baseStatModifiers) if (m.baseCharacterStatType == stat) (add, multiply) = (add + m.additiveValue, multiply + m.multiplicativeValue);
        return (add, multiply);
    }

    (float Add, float Multiply) Sum(OutputCharacterStatType stat)
    {
        var (add, multiply) = (0f, 0f);
        foreach (var m in m_outputStatModifiers) if (m.outputCharacterStatType == stat) (add, multiply) = (add + m.additiveValue, multiply + m.multiplicativeValue);
        return (add, multiply);
    }
}

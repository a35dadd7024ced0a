namespace Wickward.Game;

/// <summary>What the piece in the slot of one weapon type gives.</summary>
public sealed class EquipmentModifierProvider(int weaponType) : IModifierProvider
{
    public int m_weaponType { get; } = weaponType;
    public GenericModifier Modifiers { get; set; } = new();

    public int GetPriority() => 0;
    public StatSource GetStatSource() => StatSource.Equipment;
    public IReadOnlyList<BaseCharacterStatType> GetAllBaseStats() => Modifiers.GetAllBaseStats();
    public IReadOnlyList<OutputCharacterStatType> GetAllOutputStats() => Modifiers.GetAllOutputStats();
    public float GetAdditiveValue(BaseCharacterStatType stat) => Modifiers.GetAdditiveValue(stat);
    public float GetMultiplicativeValue(BaseCharacterStatType stat) => Modifiers.GetMultiplicativeValue(stat);
    public float GetAdditiveOutputValue(OutputCharacterStatType stat) => Modifiers.GetAdditiveOutputValue(stat);
    public float GetMultiplicativeOutputValue(OutputCharacterStatType stat) => Modifiers.GetMultiplicativeOutputValue(stat);
}

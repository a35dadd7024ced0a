namespace Wickward.Game;

/// <summary>What a piece gains at a rarity; it keeps what it had before.</summary>
public sealed class RarityPerk
{
    public int rarity = 1;
    public List<EquipmentPropertyConfig> equipmentProperties = [];
    public List<BaseStatModifier> baseStatModifiers = [];
    public List<OutputStatModifier> outputStatModifiers = [];

    /// <summary>All gains by name, properties and stats alike.</summary>
    public IEnumerable<(string Key, float Multiply, float Add)> Gains =>
        equipmentProperties.Select(static property => (property.m_propertyKey, property.m_multiplicativeValue, property.m_additiveValue))
            .Concat(baseStatModifiers.Select(static stat => ($"{stat.baseCharacterStatType}", stat.multiplicativeValue, stat.additiveValue)))
            .Concat(outputStatModifiers.Select(static stat => ($"{stat.outputCharacterStatType}", stat.multiplicativeValue, stat.additiveValue)));
}

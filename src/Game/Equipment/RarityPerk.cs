namespace Wickward.Game;

/// <summary>What a piece gains from one rarity on; what it had before stays.</summary>
public sealed class RarityPerk
{
    public int rarity = 1;
    public List<EquipmentPropertyConfig> equipmentProperties = [];
    public List<BaseStatModifier> baseStatModifiers = [];
    public List<OutputStatModifier> outputStatModifiers = [];
}

namespace Wickward.Game;

/// <summary>Gains that each rank of a class adds to the stats of all heroes.</summary>
public sealed class ClassMasteryInfo
{
    public int classType;
    public List<BaseStatModifier> baseStatPerLevelModifiers = [];
    GenericModifier? m_perRank;

    public GenericModifier PerRank => m_perRank ??= new() { baseStatModifiers = baseStatPerLevelModifiers };
}

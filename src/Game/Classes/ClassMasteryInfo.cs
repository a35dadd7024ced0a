namespace Wickward.Game;

/// <summary>What each rank of one class adds to the stats of everybody.</summary>
public sealed class ClassMasteryInfo
{
    public int classType;
    public List<BaseStatModifier> baseStatPerLevelModifiers = [];
    GenericModifier? m_perRank;

    public GenericModifier PerRank => m_perRank ??= new() { baseStatModifiers = baseStatPerLevelModifiers };
}

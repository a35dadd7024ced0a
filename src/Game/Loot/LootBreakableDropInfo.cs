namespace Wickward.Game;

public sealed class LootBreakableDropInfo
{
    public LootType lootType;
    /// <summary>Percent.</summary>
    public float dropRate;
}

namespace Wickward.Game;

public sealed class LootBreakableDropInfo
{
    public LootType lootType;
    /// <summary>Chance in percent.</summary>
    public float dropRate;
}

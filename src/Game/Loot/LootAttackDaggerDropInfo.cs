namespace Wickward.Game;

public sealed class LootAttackDaggerDropInfo
{
    public LootType lootType;
    /// <summary>Amount of gold, or the kind of orb.</summary>
    public int itemInfo;
    public float dropRate;
}

namespace Wickward.Game;

public sealed class LootGoldDropMonsterTierInfo
{
    public int id;
    public float dropRate;
}

namespace Wickward.Game;

public sealed class LootChestTypeBase
{
    public int id;
    public float baseGoldDrop, scalingFactor = 1, scalingPerMonsterLevel;
}

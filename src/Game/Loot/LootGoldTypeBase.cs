namespace Wickward.Game;

public sealed class LootGoldTypeBase
{
    public int id;
    public int value = 10;
    public Template layout = null!;
}

namespace Wickward.Game;

public static class LootModel
{
    public static LootConfigObject config { get; internal set; } = new();
}

namespace Wickward.Game;

/// <summary>What gold is worth to this hero: his luck, the map's, and one of the boosters. They do not add up: the best wins.</summary>
static class GoldValue
{
    public static int Of(int amount)
    {
        var scaling = ModuleBridge.GetResource(ModuleBridge.ID_TRIPLE_GOLD) > 0 ? 3
            : ModuleBridge.GetResource(ModuleBridge.ID_DOUBLE_GOLD) > 0 ? 2
            : Math.Max(ModuleBridge.GetCurrentCoinScaling(), 1);
        return (int)MathF.Floor(amount * (ModuleBridge.GetGoldModifier() + 1 + ModuleBridge.GetGoldMapModifier()) * scaling);
    }

    /// <summary>Into the run's purse, with the number over it.</summary>
    public static int Take(int amount, Vector2 place)
    {
        var value = Of(amount);
        ModuleBridge.AddLevelGold(value);
        ModuleBridge.CreateCurrencyGoldFloatingText(value, place);
        return value;
    }
}

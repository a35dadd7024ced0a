namespace Wickward.Game;

/// <summary>What gold is worth to this hero: his luck, the map's, and one of the boosters. Those do not add up: the best wins.</summary>
static class GoldValue
{
    public static int Of(int amount)
    {
        var scaling = ResourceBridge.GetResource(ResourceBridge.ID_TRIPLE_GOLD) > 0 ? 3
            : ResourceBridge.GetResource(ResourceBridge.ID_DOUBLE_GOLD) > 0 ? 2
            : Math.Max(BoosterIngameBridge.GetCurrentCoinScaling(), 1);
        return (int)MathF.Floor(amount * (CharacterStatsBridge.GetBaseStat(BaseCharacterStatType.GoldGain) + 1 + MapBridge.GetGoldMapModifier()) * scaling);
    }

    /// <summary>Adds the worth of this amount to the gold of the run and shows the number over the place.</summary>
    public static int Pay(int amount, Vector2 place)
    {
        var value = Of(amount);
        ResourceBridge.UpdateLevelResource(ResourceBridge.ID_GOLD, value);
        FloatingTextBridge.CreateFloatingText(new($"{value}", place, "currency-gold"));
        return value;
    }
}

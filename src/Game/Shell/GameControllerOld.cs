namespace Wickward.Game;

/// <summary>Coins and hearts of the older mode. Their old purse is still counted, and in a run they are also worth gold and health.</summary>
public static class GameControllerOld
{
    const int GoldForACoin = 5;
    const float HealthForAHeart = 0.2f;

    public static void UpdateHeart(int heart)
    {
        MainModel.UpdateHeart(heart);
        GameController.UpdateHP(MathF.Ceiling(heart * HealthForAHeart * GameModel.m_maxHP));
    }

    /// <summary>Adds coins, and returns the gold that they are worth.</summary>
    public static int UpdateCoin(int value)
    {
        GameController.UpdateCoin(value);
        var gold = GoldOf(value);
        ResourceBridge.UpdateLevelResource(ResourceBridge.ID_GOLD, gold);
        return gold;
    }

    public static int GoldOf(int coins) => GoldValue.Of(coins * GoldForACoin);
}

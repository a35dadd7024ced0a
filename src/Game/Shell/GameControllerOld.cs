namespace Wickward.Game;

/// <summary>What the objects of the older mode call. Its purse is counted as ever; what it holds is worth something in this run, too.</summary>
public static class GameControllerOld
{
    const int GoldForACoin = 5;
    const float HealthForAHeart = 0.2f;

    public static void UpdateHeart(int heart)
    {
        MainModel.UpdateHeart(heart);
        GameController.UpdateHP(MathF.Ceiling(heart * HealthForAHeart * GameModel.m_maxHP));
    }

    /// <summary>Gives back the gold that they were worth.</summary>
    public static int UpdateCoin(int value)
    {
        GameController.UpdateCoin(value);
        var gold = GoldOf(value);
        ResourceBridge.UpdateLevelResource(ResourceBridge.ID_GOLD, gold);
        return gold;
    }

    public static int GoldOf(int coins) => GoldValue.Of(coins * GoldForACoin);
}

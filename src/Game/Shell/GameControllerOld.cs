namespace Wickward.Game;

/// <summary>What the objects of the older mode call.</summary>
public static class GameControllerOld
{
    public static void UpdateHeart(int heart) => MainModel.UpdateHeart(heart);
    public static void UpdateCoin(int value) => MainModel.gameInfo.levelCoin += value;
}

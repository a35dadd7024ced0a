namespace Wickward.Game;

/// <summary>What each further difficulty adds to gold and enemies.</summary>
public sealed class MapCompleteGameBaseInfo
{
    public float goldScalingForCompleteGame = 3, enemyLevelScalingForCompleteGame = 0.4f;
    public int enemyLevelStepForCompleteGame = 5;
}

namespace Wickward.Game;

/// <summary>Growth of gold and enemies with each further difficulty.</summary>
public sealed class MapCompleteGameBaseInfo
{
    public float goldScalingForCompleteGame = 3, enemyLevelScalingForCompleteGame = 0.4f;
    public int enemyLevelStepForCompleteGame = 5;
}

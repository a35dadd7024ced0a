namespace Wickward.Game;

/// <summary>From which world on, and for health: how much of it the hero may have at most.</summary>
public sealed class AdsDynamicJsonUnlockCondition
{
    public int worldIndex;
    public double currentHp;
}

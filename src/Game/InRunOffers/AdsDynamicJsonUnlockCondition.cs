namespace Wickward.Game;

/// <summary>When an offer can come: from which world on, and for health with how much of it at most.</summary>
public sealed class AdsDynamicJsonUnlockCondition
{
    public int worldIndex;
    public double currentHp;
}

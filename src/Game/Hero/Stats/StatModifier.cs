namespace Wickward.Game;

/// <summary>Amount and share by which one stat changes.</summary>
public abstract class StatModifier
{
    public float additiveValue;
    /// <summary>Share by which the stat changes: 0.1 means 10 % more.</summary>
    public float multiplicativeValue;

    public void Addition(StatModifier other, int times = 1)
    {
        additiveValue += other.additiveValue * times;
        multiplicativeValue += other.multiplicativeValue * times;
    }
}

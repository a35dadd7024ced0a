namespace Wickward.Game;

/// <summary>One change of one primary stat.</summary>
public sealed class BaseStatModifier
{
    public BaseCharacterStatType baseCharacterStatType;
    public float additiveValue;
    /// <summary>A share: 0.1 means 10 % more.</summary>
    public float multiplicativeValue;

    public BaseStatModifier() { }

    public BaseStatModifier(BaseStatModifier other) =>
        (baseCharacterStatType, additiveValue, multiplicativeValue) = (other.baseCharacterStatType, other.additiveValue, other.multiplicativeValue);

    public void Addition(BaseStatModifier other)
    {
        additiveValue += other.additiveValue;
        multiplicativeValue += other.multiplicativeValue;
    }

    public void Multiplication(float value)
    {
        additiveValue *= value;
        multiplicativeValue *= value;
    }

    public override string ToString() => StatText.Of(additiveValue, multiplicativeValue, baseCharacterStatType);
}

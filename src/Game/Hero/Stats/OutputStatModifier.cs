namespace Wickward.Game;

/// <summary>One change of one derived stat.</summary>
public sealed class OutputStatModifier
{
    public OutputCharacterStatType outputCharacterStatType;
    public float additiveValue;
    public float multiplicativeValue;

    public override string ToString() => StatText.Of(additiveValue, multiplicativeValue, outputCharacterStatType);
}

namespace Wickward.Game;

/// <summary>A change of one derived stat.</summary>
public sealed class OutputStatModifier : StatModifier
{
    public OutputCharacterStatType outputCharacterStatType;

    public override string ToString() => StatText.Of(additiveValue, multiplicativeValue, outputCharacterStatType);
}

namespace Wickward.Game;

/// <summary>A change of one primary stat.</summary>
public sealed class BaseStatModifier : StatModifier
{
    public BaseCharacterStatType baseCharacterStatType;

    public override string ToString() => StatText.Of(additiveValue, multiplicativeValue, baseCharacterStatType);
}

namespace Wickward.Game;

/// <summary>One change of one primary stat.</summary>
public sealed class BaseStatModifier : StatModifier
{
    public BaseCharacterStatType baseCharacterStatType;

    /// <summary>What its factor does to the value at the start, as players read it: so many points of a chance, such a share of all else.</summary>
    public float OfDefault => multiplicativeValue * (CharacterStatsModel.statsConfig.IsShare(baseCharacterStatType) ? CharacterStatsModel.statsConfig.GetDefault(baseCharacterStatType) : 1);

    public override string ToString() => StatText.Of(additiveValue, multiplicativeValue, baseCharacterStatType);
}

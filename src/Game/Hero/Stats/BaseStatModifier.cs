namespace Wickward.Game;

/// <summary>A change of one primary stat.</summary>
public sealed class BaseStatModifier : StatModifier
{
    public BaseCharacterStatType baseCharacterStatType;

    /// <summary>The factor as players read it: points of a chance, a share of anything else.</summary>
    public float OfDefault => multiplicativeValue * (CharacterStatsModel.statsConfig.IsShare(baseCharacterStatType) ? CharacterStatsModel.statsConfig.GetDefault(baseCharacterStatType) : 1);

    public override string ToString() => StatText.Of(additiveValue, multiplicativeValue, baseCharacterStatType);
}

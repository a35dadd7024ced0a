namespace Wickward.Game;

/// <summary>A change of one primary stat.</summary>
public sealed class BaseStatModifier : StatModifier
{
    public BaseCharacterStatType baseCharacterStatType;

    /// <summary>What it gives so many times, in the stat's own points: a share counts over its value at the start, not over what was bought.</summary>
    public string Tell(int times)
    {
        var config = CharacterStatsModel.statsConfig;
        var points = (additiveValue + multiplicativeValue * config.GetDefault(baseCharacterStatType)) * times;
        return config.IsShare(baseCharacterStatType) ? $"{(points * 100).ToString("0.##", ModuleStringUtils.Numbers)}%" : points.ToString("0.##", ModuleStringUtils.Numbers);
    }

    public override string ToString() => StatText.Of(additiveValue, multiplicativeValue, baseCharacterStatType);
}

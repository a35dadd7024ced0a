namespace Wickward.Game;

/// <summary>One line of the hero's sheet: a stat and its value now.</summary>
public sealed class StatInfoItem
{
    public BaseCharacterStatType stat = BaseCharacterStatType.None;
    /// <summary>Where what the stat makes of something is told instead.</summary>
    public OutputCharacterStatType output = OutputCharacterStatType.None;
    /// <summary>Its text.</summary>
    public string name = "";
    public bool isPercentage;
    public string symbol = "";

    public SpriteFrame? Icon => output == OutputCharacterStatType.None ? CharacterStatsBridge.GetBaseStatIcon(stat) : CharacterStatsBridge.GetOutputStatIcon(output);

    public string Value
    {
        get
        {
            var value = output == OutputCharacterStatType.CriticalDamage ? ModuleBridge.GetCharacterCritDamageModifier() : ModuleBridge.GetBaseStat(stat);
            return string.Create(System.Globalization.CultureInfo.InvariantCulture, $"{(isPercentage ? value * 100 : value):0.##}{symbol}");
        }
    }
}

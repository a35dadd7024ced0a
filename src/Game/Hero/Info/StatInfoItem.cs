namespace Wickward.Game;

/// <summary>One line of the hero's sheet: a stat and its value now.</summary>
public sealed class StatInfoItem
{
    public BaseCharacterStatType stat = BaseCharacterStatType.None;
    /// <summary>What relics, bottles and habits make of the stat, where they change that and not the stat.</summary>
    public OutputCharacterStatType output = OutputCharacterStatType.None;
    /// <summary>Its text.</summary>
    public string name = "";
    public bool isPercentage;
    public string symbol = "";

    public SpriteFrame? Icon => stat == BaseCharacterStatType.None ? CharacterStatsBridge.GetOutputStatIcon(output) : CharacterStatsBridge.GetBaseStatIcon(stat);

    public string Value
    {
        get
        {
            var value = output == OutputCharacterStatType.CriticalDamage ? CharacterStatsBridge.BaseCritDamage : CharacterStatsBridge.GetBaseStat(stat);
            if (stat == BaseCharacterStatType.ImmunityTime && !GameModel.canImmunity) value = 0;
            if (output != OutputCharacterStatType.None) value = CharacterStatsBridge.GetOutputStat(output, value);
            return string.Create(ModuleStringUtils.Numbers, $"{(isPercentage ? value * 100 : value):0.##}{symbol}");
        }
    }
}

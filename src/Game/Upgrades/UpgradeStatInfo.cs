namespace Wickward.Game;

/// <summary>One thing that gold makes better for good. Its picture and its texts are found by its id.</summary>
public sealed class UpgradeStatInfo
{
    public int id;
    public BaseCharacterStatType statType;
    public float increasePerLevel = 1;
    public int baseCost, maxLevel = 10;
    /// <summary>So many levels of all upgrades must have been bought before.</summary>
    public int unlockCondition;
    /// <summary>Key of the stat's name.</summary>
    public string name = "";
    public bool isPercentage;
    public string symbol = "";
    GenericModifier? m_perLevel;

    public GenericModifier PerLevel => m_perLevel ??= new() { baseStatModifiers = [new() { baseCharacterStatType = statType, additiveValue = increasePerLevel }] };

    public int GetNextLevelUpgradeCost(int currentLevel)
    {
        var next = currentLevel + 1;
        return baseCost + 90 * next + 5 * next * next;
    }

    /// <summary>What the stat comes to with so many levels more.</summary>
    public string ValueWith(int moreLevels) => Tell(increasePerLevel * moreLevels);

    /// <summary>The stat with so much more, written as everywhere, for whoever goes next.</summary>
    public string Tell(float more)
    {
        var value = CharacterStatsBridge.GetBaseStatAtStart(statType, ClassBridge.GetClassWeaponId(ClassBridge.GetCurrentClass())) + more;
        return string.Create(System.Globalization.CultureInfo.InvariantCulture, $"{(isPercentage ? value * 100 : value):0.##}{symbol}");
    }
}

namespace Wickward.Game;

/// <summary>One thing that gold makes better for good. Its picture and its texts are found by its id.</summary>
public sealed class UpgradeStatInfo
{
    /// <summary>Stands where no other upgrade is meant.</summary>
    const int Nobody = 999;

    public int id;
    public BaseCharacterStatType statType;
    public float increasePerLevel = 1;
    public int baseCost, maxLevel = 10;
    public UpgradeUnlockConditionType unlockConditionType;
    /// <summary>So many levels must have been bought before: of all upgrades, or of the one named here.</summary>
    public int unlockCondition, upgradeBaseOnID;
    /// <summary>Another one that comes along with each level.</summary>
    public int selectUpgradeTypeAddition = Nobody;
    /// <summary>Not to be bought by itself.</summary>
    public bool isDisableShowUpgrade;
    /// <summary>Not seen before so many runs have ended.</summary>
    public int runIndexUnlockShow = -1;
    /// <summary>Key of the stat's name.</summary>
    public string name = "";
    public bool isPercentage;
    public string symbol = "";
    GenericModifier? m_perLevel;

    public GenericModifier PerLevel => m_perLevel ??= new() { baseStatModifiers = [new() { baseCharacterStatType = statType, additiveValue = increasePerLevel }] };
    public bool HasCompanion => selectUpgradeTypeAddition != Nobody;
    public bool IsShown => !isDisableShowUpgrade && PanelCompleteBridge.GetShowPanelCompleteCount() >= runIndexUnlockShow;
    /// <summary>It is not there from the first day.</summary>
    public bool IsGated => unlockCondition > 0 || runIndexUnlockShow > 0;

    /// <summary>On the way to its unlock condition.</summary>
    public int UnlockProgress => unlockConditionType == UpgradeUnlockConditionType.UpgradeLevel ? UpgradeModel.m_totalUpgradeLevel : UpgradeModel.GetUpgradeLevel(upgradeBaseOnID);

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
        return string.Create(ModuleStringUtils.Numbers, $"{(isPercentage ? value * 100 : value):0.##}{symbol}");
    }
}

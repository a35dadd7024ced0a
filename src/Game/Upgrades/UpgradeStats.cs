namespace Wickward.Game;

/// <summary>What all bought levels add to the hero.</summary>
sealed class UpgradeStats : IModifierProvider
{
    public int GetPriority() => 0;
    public StatSource GetStatSource() => StatSource.Research;
    public IReadOnlyList<BaseCharacterStatType> GetAllBaseStats() => [.. UpgradeModel.config.statInfos.Select(static upgrade => upgrade.statType).Distinct()];
    public float GetMultiplicativeValue(BaseCharacterStatType stat) => 0;
    public IReadOnlyList<OutputCharacterStatType> GetAllOutputStats() => [];
    public float GetAdditiveOutputValue(OutputCharacterStatType stat) => 0;
    public float GetMultiplicativeOutputValue(OutputCharacterStatType stat) => 0;

    public float GetAdditiveValue(BaseCharacterStatType stat)
    {
        var sum = 0f;
        foreach (var upgrade in UpgradeModel.config.statInfos)
            if (upgrade.statType == stat) sum += upgrade.increasePerLevel * UpgradeModel.GetUpgradeLevel(upgrade.id);
        return sum;
    }
}

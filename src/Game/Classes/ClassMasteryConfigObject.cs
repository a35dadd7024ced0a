namespace Wickward.Game;

/// <summary>Speed at which classes learn, and what each rank gives.</summary>
public sealed class ClassMasteryConfigObject
{
    public List<ClassMasteryInfo> masteryInfos = [];
    public int masteryMaxLevel = 15, minExpGainFromOneMonster = 15, maxExpGainFromOneMonster = 80;
}

namespace Wickward.Game;

/// <summary>Classes and their mastery. For a new player: the Gatekeeper, without a rank.</summary>
public static partial class ClassBridge
{
    /// <summary>What the Gatekeeper brings along.</summary>
    static readonly GenericModifier s_gatekeeper = new()
    {
        source = StatSource.Class,
        baseStatModifiers = [new() { baseCharacterStatType = BaseCharacterStatType.Armor, additiveValue = 3 }],
    };

    public static IModifierProvider StatsConfig => s_gatekeeper;
    public static int GetCurrentClass() => 0;
    public static float GetDefaultMana() => 180;
    public static string GetCurrentClassSkinSkeletonName() => GetSkinSkeletonName(0);
    public static string GetSkinSkeletonName(int characterClassId) => $"class-{characterClassId}";
    public static string GetClassName(int classId) => Texts.Get($"class-{classId}");
    public static void UpdateCurrentClass(int characterClass) { }
    public static void ApplyClassMasteryStats() { }
    public static void ApplyMasteryExpInLevel() { }
    public static void ApplyMasterExpInLevelProgressToTotalExp(int classId) { }
    public static void GainExpFromKillMonster(int monsterLevel) => Unbuilt.Note("class mastery");
    public static int GetClassMasteryMaxLevel() => 0;
    public static int GetTotalMasteryExp(int classId) => 0;

    public static int CalculateExpAtLevel(int level) =>
        level <= 0 ? 0 : 100 * (int)Math.Floor((116.67 * level * level * level + 450.0 * level * level + 1933.33 * level) / 100);

    public static int CalculateTotalExpAtLevel(int level)
    {
        var sum = 0;
        for (var i = 1; i <= level; i++) sum += CalculateExpAtLevel(i);
        return sum;
    }

    public static int ConvertExpToLevel(int exp)
    {
        var level = 0;
        while ((exp -= CalculateExpAtLevel(level + 1)) >= 0) level++;
        return level;
    }
}

namespace Wickward.Game;

/// <summary>Stats of all classes. As a source of stats it gives those of the class that is played.</summary>
public sealed class ClassStatsConfigObject : IModifierProvider
{
    static readonly GenericModifier s_nobody = new();

    public List<ClassStatInfo> characterClassStatConfigs = [];
    /// <summary>Class that a preview asks about, instead of the one that is played.</summary>
    [Live] public int? AskedFor { get; set; }

    GenericModifier Now => GetCharacterClassStatConfig()?.modifiers ?? s_nobody;

    public ClassStatInfo? GetCharacterClassStatConfig() => GetClassStatInfo(AskedFor ?? ClassStatsModel.currentClass);
    public ClassStatInfo? GetClassStatInfo(int classId) => characterClassStatConfigs.Find(info => info.classType == classId);

    public int GetPriority() => 1;
    public StatSource GetStatSource() => StatSource.Class;
    public IReadOnlyList<BaseCharacterStatType> GetAllBaseStats() => Now.GetAllBaseStats();
    public float GetAdditiveValue(BaseCharacterStatType stat) => Now.GetAdditiveValue(stat);
    public float GetMultiplicativeValue(BaseCharacterStatType stat) => Now.GetMultiplicativeValue(stat);
    public IReadOnlyList<OutputCharacterStatType> GetAllOutputStats() => Now.GetAllOutputStats();
    public float GetAdditiveOutputValue(OutputCharacterStatType stat) => Now.GetAdditiveOutputValue(stat);
    public float GetMultiplicativeOutputValue(OutputCharacterStatType stat) => Now.GetMultiplicativeOutputValue(stat);
}

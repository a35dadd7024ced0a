namespace Wickward.Game;

/// <summary>The numbers of all classes. As a source of stats it always speaks for the class of this moment.</summary>
public sealed class ClassStatsConfigObject : IModifierProvider
{
    static readonly GenericModifier s_nobody = new();

    public List<ClassStatInfo> characterClassStatConfigs = [];
    /// <summary>Somebody asks what would be if it were this class.</summary>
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

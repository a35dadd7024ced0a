namespace Wickward.Game;

/// <summary>Everything that can be found out, main nodes before what hangs on them, and what it adds to the hero.</summary>
public sealed class ResearchConfigObject : ConfigObject, IModifierProvider
{
    public List<ResearchData> researchDatas = [];

    public ResearchData? Find(int mainOrder, int subOrder)
    {
        foreach (var node in researchDatas)
            if (node.mainOrder == mainOrder && node.subOrder == subOrder) return node;
        return null;
    }

    public int GetPriority() => 0;
    public StatSource GetStatSource() => StatSource.Research;
    public IReadOnlyList<BaseCharacterStatType> GetAllBaseStats() =>
        [.. researchDatas.SelectMany(static node => node.baseStatModifiers).Select(static change => change.baseCharacterStatType).Distinct()];
    public IReadOnlyList<OutputCharacterStatType> GetAllOutputStats() =>
        [.. researchDatas.SelectMany(static node => node.outputStatModifiers).Select(static change => change.outputCharacterStatType).Distinct()];

    public float GetAdditiveValue(BaseCharacterStatType stat) => Base(stat).Add;
    public float GetMultiplicativeValue(BaseCharacterStatType stat) => Base(stat).Multiply;
    public float GetAdditiveOutputValue(OutputCharacterStatType stat) => Output(stat).Add;
    public float GetMultiplicativeOutputValue(OutputCharacterStatType stat) => Output(stat).Multiply;

    (float Add, float Multiply) Base(BaseCharacterStatType stat)
    {
        var (add, multiply) = (0f, 0f);
        foreach (var node in researchDatas)
            foreach (var change in node.baseStatModifiers)
                if (change.baseCharacterStatType == stat)
                    (add, multiply) = (add + change.additiveValue * ResearchModel.GetLevel(node), multiply + change.multiplicativeValue * ResearchModel.GetLevel(node));
        return (add, multiply);
    }

    (float Add, float Multiply) Output(OutputCharacterStatType stat)
    {
        var (add, multiply) = (0f, 0f);
        foreach (var node in researchDatas)
            foreach (var change in node.outputStatModifiers)
                if (change.outputCharacterStatType == stat)
                    (add, multiply) = (add + change.additiveValue * ResearchModel.GetLevel(node), multiply + change.multiplicativeValue * ResearchModel.GetLevel(node));
        return (add, multiply);
    }
}

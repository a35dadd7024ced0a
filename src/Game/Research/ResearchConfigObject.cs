namespace Wickward.Game;

/// <summary>Everything that can be found out, main nodes before what hangs on them.</summary>
public sealed class ResearchConfigObject : ConfigObject
{
    public List<ResearchData> researchDatas = [];
    List<ResearchData>? m_mains;

    /// <summary>From left to right.</summary>
    public List<ResearchData> Mains => m_mains ??= [.. researchDatas.Where(static node => node.IsMain).OrderBy(static node => node.mainOrder)];

    public ResearchData? Find(int mainOrder, int subOrder)
    {
        foreach (var node in researchDatas)
            if (node.mainOrder == mainOrder && node.subOrder == subOrder) return node;
        return null;
    }

    /// <summary>What is found out next after this main node.</summary>
    public ResearchData? After(int mainOrder) => Mains.Find(node => node.mainOrder > mainOrder);
}

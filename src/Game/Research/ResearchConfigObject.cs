namespace Wickward.Game;

/// <summary>Table of all research, main nodes before what hangs on them.</summary>
public sealed class ResearchConfigObject : ConfigObject
{
    public List<ResearchData> researchDatas = [];
    List<ResearchData>? m_mains;

    /// <summary>Main nodes from left to right.</summary>
    public List<ResearchData> Mains => m_mains ??= [.. researchDatas.Where(static node => node.IsMain).OrderBy(static node => node.mainOrder)];

    public ResearchData? Find(int mainOrder, int subOrder)
    {
        foreach (var node in researchDatas)
            if (node.mainOrder == mainOrder && node.subOrder == subOrder) return node;
        return null;
    }

    /// <summary>The next main node after this one.</summary>
    public ResearchData? After(int mainOrder) => Mains.Find(node => node.mainOrder > mainOrder);
}

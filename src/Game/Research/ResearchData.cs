using System.Globalization;

namespace Wickward.Game;

/// <summary>One thing to find out: something that the hero can do from then on, or more of a stat with every level.</summary>
public sealed class ResearchData
{
    /// <summary>As it is told in the log of events.</summary>
    public string index = "";
    /// <summary>Key of its name; the same with "-info" tells what one has of it.</summary>
    public string name = "";
    public string iconSmall = "";
    /// <summary>Main nodes are numbered 1, 2, 3 ... without gaps; each opens the next.</summary>
    public int mainOrder;
    /// <summary>0 for the main node itself, 1 for what hangs above it, -1 for what hangs below.</summary>
    public int subOrder;
    public int maxLevel = 1;
    public List<ResearchCostInfo> costInfos = [];
    public List<BaseStatModifier> baseStatModifiers = [];
    public List<OutputStatModifier> outputStatModifiers = [];
    public List<ResearchUnlockFeatureType> featureTypes = [];

    public bool IsMain => subOrder == 0;
    public bool HasStats => baseStatModifiers.Count + outputStatModifiers.Count > 0;

    /// <summary>What so many levels come to: "+6%".</summary>
    public string GainAt(int level)
    {
        var share = baseStatModifiers.Count > 0 ? baseStatModifiers[0].additiveValue + baseStatModifiers[0].multiplicativeValue
            : outputStatModifiers.Count > 0 ? outputStatModifiers[0].additiveValue + outputStatModifiers[0].multiplicativeValue : 0;
        return string.Create(CultureInfo.InvariantCulture, $"{(share < 0 ? "" : "+")}{share * level * 100:0.##}%");
    }
}

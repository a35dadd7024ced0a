namespace Wickward.Game;

/// <summary>One thing to find out: something that the hero can do from then on, or more of a stat with every level.</summary>
public sealed class ResearchData : IGrowthNode
{
    /// <summary>As it is told in the log of events.</summary>
    public string index = "";
    /// <summary>Key of its name; the same with "-info" tells what one has of it.</summary>
    public string name = "";
    public string iconSmall = "";
    /// <summary>Each main node opens the one with the next number.</summary>
    public int mainOrder;
    /// <summary>0 for the main node itself, 1 for what hangs above it, -1 for what hangs below.</summary>
    public int subOrder;
    public int maxLevel = 1;
    public List<ResearchCostInfo> costInfos = [];
    public GenericModifier perLevel = new();
    public List<ResearchUnlockFeatureType> featureTypes = [];

    public bool IsMain => subOrder == 0;

    string IGrowthNode.Title => Texts.Get(name);
    string IGrowthNode.About => Texts.Get($"{name}-info");
    SpriteFrame IGrowthNode.Icon => Pictures.Get(iconSmall);
    int IGrowthNode.Level => ResearchModel.GetLevel(this);
    int IGrowthNode.MaxLevel => ResearchBridge.GetMaxLevel(this);
    NodeState IGrowthNode.State => ResearchBridge.GetState(this);
    IReadOnlyList<ResearchCostInfo> IGrowthNode.Costs => costInfos;
    string IGrowthNode.ValueWith(int moreLevels) => perLevel.GainAt(ResearchModel.GetLevel(this) + moreLevels);
    bool IGrowthNode.Upgrade() => ResearchBridge.Upgrade(this);
}

namespace Wickward.Game;

/// <summary>A node of research: an ability of the hero, or more of a stat with each level.</summary>
public sealed class ResearchData : IGrowthNode
{
    /// <summary>Name in the log of events.</summary>
    public string index = "";
    /// <summary>Key of its name; with "-info" that of its description.</summary>
    public string name = "";
    public string iconSmall = "";
    /// <summary>Number of the main node. Each one unlocks the next.</summary>
    public int mainOrder;
    /// <summary>0 for the main node itself, 1 for the small one above it, -1 for the one below.</summary>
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

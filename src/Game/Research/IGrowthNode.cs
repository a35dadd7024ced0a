namespace Wickward.Game;

/// <summary>One place in a picture of what leads to what: research and the upgrade tree show and sell theirs alike.</summary>
public interface IGrowthNode
{
    bool IsMain { get; }
    string Title { get; }
    /// <summary>What one can do with it.</summary>
    string About { get; }
    SpriteFrame Icon { get; }
    int Level { get; }
    int MaxLevel { get; }
    NodeState State { get; }
    /// <summary>Of the next level.</summary>
    IReadOnlyList<ResearchCostInfo> Costs { get; }
    /// <summary>What it comes to with so many levels more than now; empty where there is no number.</summary>
    string ValueWith(int moreLevels);
    /// <summary>One level for its price of this moment; false when that is not to be had.</summary>
    bool Upgrade();
}

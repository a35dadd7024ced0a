namespace Wickward.Game;

/// <summary>A node that can be bought, level by level. Research and the upgrade tree share their views through it.</summary>
public interface IGrowthNode
{
    bool IsMain { get; }
    string Title { get; }
    /// <summary>Description of what it does.</summary>
    string About { get; }
    SpriteFrame Icon { get; }
    int Level { get; }
    int MaxLevel { get; }
    NodeState State { get; }
    /// <summary>Price of the next level.</summary>
    IReadOnlyList<ResearchCostInfo> Costs { get; }
    /// <summary>Gain with so many levels more than now; empty where there is no number.</summary>
    string ValueWith(int moreLevels);
    /// <summary>Buys the next level; false when it is locked or too dear.</summary>
    bool Upgrade();
}

namespace Wickward.Game;

/// <summary>What it takes to raise a slot from this level.</summary>
public sealed class EquipmentSlotUpgradeInfo
{
    public int m_level, m_scrollCost, m_goldCost;
}

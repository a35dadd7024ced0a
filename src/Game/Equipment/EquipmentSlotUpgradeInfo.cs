namespace Wickward.Game;

/// <summary>Price of the step from this level of a slot to the next.</summary>
public sealed class EquipmentSlotUpgradeInfo
{
    public int m_level, m_scrollCost, m_goldCost;
}

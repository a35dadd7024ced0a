namespace Wickward.Game;

/// <summary>An ability of a piece beyond its numbers. The weapon's own code looks for the key; some keys need no value.</summary>
public sealed class EquipmentPropertyConfig
{
    public string m_propertyKey = "";
    public float m_multiplicativeValue, m_additiveValue;
}

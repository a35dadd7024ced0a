namespace Wickward.Game;

/// <summary>Something that a piece can do beyond its numbers. The view of its weapon knows the key; some keys only have to be there.</summary>
public sealed class EquipmentPropertyConfig
{
    public string m_propertyKey = "";
    public float m_multiplicativeValue, m_additiveValue;
}

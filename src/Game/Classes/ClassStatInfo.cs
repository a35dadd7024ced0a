namespace Wickward.Game;

/// <summary>One class: the mana that it carries, and how its stats differ.</summary>
public sealed class ClassStatInfo
{
    public int classType;
    public float defaultMP;
    public GenericModifier modifiers = new();
}

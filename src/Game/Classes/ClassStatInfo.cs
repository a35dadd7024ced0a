namespace Wickward.Game;

/// <summary>A class: its mana and its stats.</summary>
public sealed class ClassStatInfo
{
    public int classType;
    public float defaultMP;
    public GenericModifier modifiers = new();
}

namespace Wickward.Game;

/// <summary>Commander buff that lets its bearer's blows tear armour off the hero.</summary>
public sealed class CommanderBuffShredder : CommanderBuffObject
{
    GenericModifierTypeBaseId genericModifierType = new();

    public GenericModifierTypeBase? GetShredderStatModifier() => genericModifierType.Entry;
}

namespace Wickward.Game;

/// <summary>Its commander's blows tear armour off the hero.</summary>
public sealed class CommanderBuffShredder : CommanderBuffObject
{
    GenericModifierTypeBaseId genericModifierType = new();

    public GenericModifierTypeBase? GetShredderStatModifier() => genericModifierType.Entry;
}

namespace Wickward.Game;

/// <summary>How other features name an entry of the catalogue of stat changes.</summary>
public sealed class GenericModifierTypeBaseId
{
    public int id;

    public GenericModifierTypeBase? Entry => CharacterStatsBridge.GetGenericModifier(id);
}

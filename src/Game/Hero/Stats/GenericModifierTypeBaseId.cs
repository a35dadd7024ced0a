namespace Wickward.Game;

/// <summary>Names an entry of the catalogue of stat changes in the data of other features.</summary>
public sealed class GenericModifierTypeBaseId
{
    public int id;

    public GenericModifierTypeBase? Entry => CharacterStatsBridge.GetGenericModifier(id);
}

namespace Wickward.Game;

/// <summary>An entry of the catalogue of stat changes, known by its id.</summary>
public sealed class GenericModifierTypeBase
{
    public int id;
    public string name = "";
    public GenericModifier genericModifier = new();
}

namespace Wickward.Game;

/// <summary>Traits that the hero brings into a run.</summary>
public static partial class TraitBridge
{
    public static bool HasTrait(string traitID) => false;
    public static bool TraitActivated(string traitID) => false;
    public static bool EquipTrait(string traitID) => Unbuilt.Note("traits", false);
    public static void RemoveTrait(string traitID) { }
    public static void ActiveTrait(string traitID) { }
    public static void ClearAllTrait() { }
    public static List<string> GetTrailPool() => [];
}

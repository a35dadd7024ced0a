namespace Wickward.Game;

public static partial class ModuleBridge
{
    public static bool HasTrait(string traitID) => TraitBridge.HasTrait(traitID);
    public static bool EquipTrait(string traitID) => TraitBridge.EquipTrait(traitID);
    public static void RemoveTrait(string traitID) => TraitBridge.RemoveTrait(traitID);
    public static void ClearAllTrait() => TraitBridge.ClearAllTrait();
    public static List<string> GetTrailPool() => TraitBridge.GetTrailPool();
}

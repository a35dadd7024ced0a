namespace Wickward.Game;

/// <summary>How often each stat change of the catalogue was taken in this run: it lies with the saved run and comes back with it.</summary>
static class GenericModifierTally
{
    const string GENERIC_MODIFIER_APPLIED = "character-stats-generic-modifier-applied";

    static Dictionary<int, int> s_saved = [];
    static readonly Dictionary<int, int> s_new = [];

    public static void Load()
    {
        s_new.Clear();
        s_saved = ModuleDataUtils.GetDicWithConverter<int, int>(GENERIC_MODIFIER_APPLIED);
    }

    public static void Count(int id) => s_new[id] = s_new.GetValueOrDefault(id) + 1;

    public static void Save()
    {
        foreach (var (id, count) in s_new) s_saved[id] = s_saved.GetValueOrDefault(id) + count;
        s_new.Clear();
        ModuleDataUtils.SetDicWithConverter(GENERIC_MODIFIER_APPLIED, s_saved);
    }

    public static void Clean()
    {
        s_saved.Clear();
        s_new.Clear();
        ModuleDataUtils.SetDicWithConverter(GENERIC_MODIFIER_APPLIED, s_saved);
    }

    /// <summary>Applies the saved changes. Those of the floor that was broken off are lost with it.</summary>
    public static void ApplySaved()
    {
        s_new.Clear();
        foreach (var (id, count) in s_saved)
        {
            var entry = CharacterStatsBridge.GetGenericModifier(id);
            if (entry == null) Log.Warn($"the saved run has a stat change {id} that no longer exists");
            else for (var i = 0; i < count; i++) CharacterStatsController.AddModifierProvider(entry.genericModifier, false);
        }
    }
}

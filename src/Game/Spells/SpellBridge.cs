namespace Wickward.Game;

public static partial class SpellBridge
{
    public static void UpdateCurrentSpellId(int spellId) => Unbuilt.Note("spells");
    public static void UpdateCurrentTalentSpellId(int spellId) { }
    public static void UpdateIsActiveSpellTalent(bool isActive) { }
    public static List<(int, int)> GetSpellPool() => [];
    public static void ApplySpellSaveData() { }
    public static void SaveAllSpellSaveData() { }
}

namespace Wickward.Game;

public static partial class ModuleBridge
{
    public static bool CollectRelicId(string relicId) => RelicBridge.CollectRelic(new(NewGuid(), relicId));
    public static bool HasRelicByID(string relicID) => RelicBridge.HasRelicByID(relicID);
    public static int GetRelicAmountByID(string relicID) => RelicBridge.GetRelicAmountByID(relicID);
    public static void ClearAllRelics() => RelicBridge.ClearAllRelics();
    public static List<string> GetRelicPool() => RelicBridge.GetRelicPool();

    /// <summary>Relics that have a hand in this stat right now; a hit shows them.</summary>
    public static List<string> GetActiveRelicIDList(OutputCharacterStatType statType, bool unique)
    {
        var ids = new List<string>();
        AddActiveRelics(statType, unique, ids);
        return ids;
    }

    /// <summary>One stat after the other; a relic that serves two stands there twice.</summary>
    public static List<string> GetActiveRelicIDList(bool unique, params ReadOnlySpan<OutputCharacterStatType> statType)
    {
        var ids = new List<string>();
        foreach (var stat in statType) AddActiveRelics(stat, unique, ids);
        return ids;
    }

    static void AddActiveRelics(OutputCharacterStatType stat, bool unique, List<string> into)
    {
        if (MathF.Abs(CharacterStatsBridge.GetIngameMultiplicativeOutputModifier(stat) - 1) < 1e-6f && CharacterStatsBridge.GetIngameAdditiveOutputModifier(stat) == 0) return;
        var first = into.Count;
        foreach (var provider in CharacterStatsBridge.GetActiveOutputStatProviders(stat))
            if (provider is IRelicProvider relic && !(unique && into.IndexOf(relic.relicId, first) >= 0)) into.Add(relic.relicId);
    }

    /// <summary>From the game's own chances, so that a recorded run repeats itself.</summary>
    internal static string NewGuid()
    {
        Span<byte> bytes = stackalloc byte[16];
        foreach (ref var b in bytes) b = (byte)Chance.Range(0, 256);
        return new Guid(bytes).ToString();
    }
}

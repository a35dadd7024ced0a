namespace Wickward.Game;

/// <summary>Relics that have a hand in a stat right now; a hit shows them.</summary>
static class RelicsAtWork
{
    /// <summary>One stat after the other; a relic that serves two stands there twice.</summary>
    public static List<string> On(bool unique, params ReadOnlySpan<OutputCharacterStatType> stats)
    {
        var ids = new List<string>();
        foreach (var stat in stats) Add(stat, unique, ids);
        return ids;
    }

    static void Add(OutputCharacterStatType stat, bool unique, List<string> into)
    {
        if (MathF.Abs(CharacterStatsBridge.GetIngameMultiplicativeOutputModifier(stat) - 1) < 1e-6f && CharacterStatsBridge.GetIngameAdditiveOutputModifier(stat) == 0) return;
        var first = into.Count;
        foreach (var provider in CharacterStatsBridge.GetActiveOutputStatProviders(stat))
            if (provider is IRelicProvider relic && !(unique && into.IndexOf(relic.relicId, first) >= 0)) into.Add(relic.relicId);
    }
}

namespace Wickward.Game;

/// <summary>Relics that have a hand in a stat right now; a hit shows them.</summary>
static class RelicsAtWork
{
    /// <summary>Ids of the relics that change these stats, stat by stat. With <paramref name="unique"/> copies of a kind count once for each stat.</summary>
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

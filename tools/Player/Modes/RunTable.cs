namespace Wickward.Player;

/// <summary>Writes runs as lines, a floor each and a run each, and tells what many of them say together.</summary>
static class RunTable
{
    const string FloorRow = "floor", RunRow = "run";

    public static void Tell(Action<string> tell, float skill, int seed, int run, int stage, OneRun.Outcome outcome, string bought = "")
    {
        var who = FormattableString.Invariant($"{skill:0.00}\t{seed}\t{run}\t{Name(stage)}");
        foreach (var floor in outcome.Floors)
            tell(FormattableString.Invariant($"{FloorRow}\t{who}\t{floor.Name}\t{floor.Seconds:0} s\t{floor.Hits} hits\tlost {floor.Lost:0.00}\thealed {floor.Healed:0.00}\tleft {floor.Health:0.00}\t{floor.Notes}"));
        tell(FormattableString.Invariant($"{RunRow}\t{who}\t{(outcome.Won ? "won" : "lost")}\t{outcome.Floors.Count}/{MapBridge.GetWorldLevelUnlockBoss(stage)} floors\t{outcome.Floors.Sum(static floor => floor.Seconds):0} s\t{outcome.Gold} gold\t{string.Join(' ', outcome.Deaths)}\t{bought}"));
    }

    public static string Name(int stage) => $"{stage / 2 + 1}-{stage % 2 + 1}";

    /// <summary>Tells for each skill and stage how many runs came until the first win, and what the floors of each kind were like.</summary>
    public static void Sum(List<string> lines, Action<string> tell)
    {
        var rows = lines.ConvertAll(static line => line.Split('\t'));
        tell("\nskill  stage  won     runs until the first win      seconds / hits / share of health lost");
        foreach (var group in rows.Where(static row => row[0] == RunRow).GroupBy(static row => (Skill: row[1], Stage: row[4])).OrderBy(static group => group.Key))
        {
            var needed = group.GroupBy(static row => row[2]).Select(static life => life.TakeWhile(static row => row[5] != "won").Count() is var lost && lost < life.Count() ? lost + 1 : 99).Order().ToArray();
            var kinds = rows.Where(row => row[0] == FloorRow && (row[1], row[4]) == group.Key && row[5].Split('-')[2] is "tut" or "combat" or "plus" or "guard" or "boss").GroupBy(static row => row[5].Split('-')[2] is "tut" ? "combat" : row[5].Split('-')[2])
                .Select(static kind => FormattableString.Invariant($"{kind.Key} {Average(kind, 6):0}/{Average(kind, 7):0.0}/{Average(kind, 8):0.00}"));
            var median = (needed[needed.Length / 2] + needed[(needed.Length - 1) / 2]) / 2f;
            tell(FormattableString.Invariant($"{group.Key.Skill,5}  {group.Key.Stage,5}  {group.Count(static row => row[5] == "won"),3}/{group.Count(),-3} {median,4:0.#} ({needed[0]}-{needed[^1]})  {string.Join("  ", kinds)}"));
        }
    }

    static float Average(IEnumerable<string[]> rows, int column) => rows.Average(row => float.Parse(Array.Find(row[column].Split(' '), static word => char.IsAsciiDigit(word[0]))!, CultureInfo.InvariantCulture));
}

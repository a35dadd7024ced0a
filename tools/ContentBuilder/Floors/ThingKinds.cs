using Wickward.Engine;
using Wickward.Game;

namespace Wickward.ContentBuilder;

/// <summary>The kinds of all things that templates describe.</summary>
sealed class ThingKinds
{
    readonly Dictionary<string, ThingKind> m_kinds = [];

    public IEnumerable<string> Names => m_kinds.Keys;

    public static ThingKinds Read()
    {
        var kinds = new ThingKinds();
        foreach (var key in Template.Keys)
            if (Template.Check(key).Count == 0) kinds.m_kinds[key] = ThingKind.Read(Template.Load(key).Prototype);
        return kinds;
    }

    public ThingKind Of(string name) => m_kinds.GetValueOrDefault(name, ThingKind.Unknown);
    public ThingKind Of(FloorThing thing) => Of(thing.Use);

    /// <summary>The kinds of all things on a floor as text; while that is unchanged, so are the findings.</summary>
    public string Describe(FloorFile floor) =>
        string.Join('\n', floor.Things.SelectMany(thing => thing.Pool?.Keys ?? [thing.Use]).Distinct().Order(StringComparer.Ordinal).Select(name => $"{name}: {Of(name)}"));
}

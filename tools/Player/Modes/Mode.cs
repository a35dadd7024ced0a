namespace Wickward.Player;

/// <summary>Something that can be measured, in items that do not need each other.</summary>
abstract class Mode
{
    public abstract string Name { get; }
    public abstract string About { get; }
    public abstract IEnumerable<string> Items(Options options);
    /// <summary>Measures an item and tells the result. False when somebody was stuck.</summary>
    public abstract bool Play(string item, Options options, Action<string> tell);
    /// <summary>Tells what all lines together say.</summary>
    public virtual void Sum(List<string> lines, Action<string> tell) { }

    protected static string Text(FormattableString text) => FormattableString.Invariant(text);

    /// <summary>Lists names with how often each came in one time through, the most frequent first.</summary>
    protected static string Count(IEnumerable<string> names, int times = 1) =>
        string.Join(", ", names.CountBy(static name => name).OrderByDescending(static one => one.Value).Select(one => Text($"{one.Key} {(float)one.Value / times:0.#}")));
}

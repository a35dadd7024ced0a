namespace Wickward.Player;

/// <summary>Something that can be measured, in items that do not need each other.</summary>
abstract class Mode
{
    public abstract string Name { get; }
    public abstract string About { get; }
    public abstract IEnumerable<string> Items(Options options);
    /// <summary>False when somebody was stuck.</summary>
    public abstract bool Play(string item, Options options, Action<string> tell);
    /// <summary>What all lines together say.</summary>
    public virtual void Sum(List<string> lines, Action<string> tell) { }

    protected static string Text(FormattableString text) => FormattableString.Invariant(text);

    /// <summary>Who did it how often in one time through, the worst first.</summary>
    protected static string Count(IEnumerable<string> names, int times = 1) =>
        string.Join(", ", names.CountBy(static name => name).OrderByDescending(static one => one.Value).Select(one => Text($"{one.Key} {(float)one.Value / times:0.#}")));
}

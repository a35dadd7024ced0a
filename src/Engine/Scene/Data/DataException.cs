namespace Wickward.Engine;

/// <summary>Data that cannot be used; each line tells one fault.</summary>
public sealed class DataException(IReadOnlyList<string> lines) : Exception(string.Join('\n', lines))
{
    public IReadOnlyList<string> Lines { get; } = lines;
}

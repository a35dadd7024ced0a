namespace Wickward.Engine;

/// <summary>Thrown for data that cannot be used; each line tells one error.</summary>
public sealed class DataException(IReadOnlyList<string> lines) : Exception(string.Join('\n', lines))
{
    public IReadOnlyList<string> Lines { get; } = lines;
}

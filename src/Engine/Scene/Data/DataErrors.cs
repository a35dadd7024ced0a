using System.Text.Json;

namespace Wickward.Engine;

/// <summary>The errors found in a file of data; each line names the file, the path inside it and how it should read.</summary>
public sealed class DataErrors(string file)
{
    public string File { get; } = file;
    public List<string> Lines { get; } = [];
    public bool Any => Lines.Count > 0;

    public void Add(string path, string message) => Lines.Add(string.Join(": ", new[] { File, path, message }.Where(part => part != "")));

    /// <summary>Adds the line at which the file is no JSON any more.</summary>
    public void Add(JsonException e) => Add($"line {e.LineNumber + 1}", e.Message.Split(" LineNumber")[0]);

    /// <summary>Path of a field inside of the object with this path.</summary>
    public static string Join(string path, string name) => path == "" ? name : $"{path}.{name}";

    public void Unknown(string path, string kind, string name, IEnumerable<string> known) =>
        Add(path, $"unknown {kind} '{name}'{Spelling.Hint(name, known)}");
}

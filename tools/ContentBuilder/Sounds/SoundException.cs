namespace Wickward.ContentBuilder;

/// <summary>Thrown for an error in the source of a sound, with the path to it.</summary>
sealed class SoundException(string message, string path = "") : Exception(message)
{
    public string Path { get; } = path;

    /// <summary>The error with an outer part added to its path.</summary>
    public SoundException Inside(string outer) => new(Message, Path == "" || outer == "" ? outer + Path : $"{outer}.{Path}");
}

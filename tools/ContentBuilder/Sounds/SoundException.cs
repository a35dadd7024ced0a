namespace Wickward.ContentBuilder;

/// <summary>Something in a sound's source that cannot be played; the path tells where.</summary>
sealed class SoundException(string message, string path = "") : Exception(message)
{
    public string Path { get; } = path;

    /// <summary>The same from further outside.</summary>
    public SoundException Inside(string outer) => new(Message, Path == "" || outer == "" ? outer + Path : $"{outer}.{Path}");
}

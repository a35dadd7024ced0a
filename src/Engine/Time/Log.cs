namespace Wickward.Engine;

/// <summary>What developers should know. Errors are counted, so that an automatic run can fail on them.</summary>
public static class Log
{
    static readonly HashSet<string> s_once = [];

    /// <summary>Receives every line; the console unless a test listens.</summary>
    public static Action<string> Write { get; set; } = Console.WriteLine;

    public static int Errors { get; private set; }

    public static void Info(string text) => Write(text);

    public static void Warn(string text) => Write($"warning: {text}");

    public static void Error(string text)
    {
        Errors++;
        Write($"error: {text}");
    }

    public static void Error(string where, Exception e) => Error($"{where}: {e}");

    /// <summary>The same text is written the first time only.</summary>
    public static void Once(string text)
    {
        if (s_once.Add(text)) Write(text);
    }

    public static void Reset()
    {
        Errors = 0;
        s_once.Clear();
    }
}

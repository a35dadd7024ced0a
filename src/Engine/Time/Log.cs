namespace Wickward.Engine;

/// <summary>What developers should know. Errors are counted, so that an automatic run can fail on them.</summary>
public static class Log
{
    static readonly HashSet<string> s_once = [];
    /// <summary>The store, loading and the sound card work on threads of their own.</summary>
    static readonly Lock s_turn = new();

    /// <summary>Receives every line; the console unless a test listens.</summary>
    public static Action<string> Write { get; set; } = Console.WriteLine;

    public static int Errors { get; private set; }

    public static void Info(string text)
    {
        lock (s_turn) Write(text);
    }

    public static void Warn(string text) => Info($"warning: {text}");

    public static void Error(string text)
    {
        lock (s_turn)
        {
            Errors++;
            Write($"error: {text}");
        }
    }

    public static void Error(string where, Exception e) => Error($"{where}: {e}");

    /// <summary>The same text is written the first time only.</summary>
    public static void Once(string text)
    {
        lock (s_turn)
            if (s_once.Add(text)) Write(text);
    }

    /// <summary>An error that comes again and again counts as one.</summary>
    public static void ErrorOnce(string text)
    {
        lock (s_turn)
            if (s_once.Add(text)) Error(text);
    }

    public static void Reset()
    {
        lock (s_turn)
        {
            Errors = 0;
            s_once.Clear();
        }
    }
}

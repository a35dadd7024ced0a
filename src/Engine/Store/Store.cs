namespace Wickward.Engine;

/// <summary>
/// What the game keeps: int, float and text by key. Written whole to a temporary file and renamed, with one backup; several saves
/// in a frame make one write. A damaged file or value is reported, set aside and replaced by its default.
/// </summary>
public static partial class Store
{
    public static int GetInt(string key, int fallback = 0) => throw new NotImplementedException();
    public static float GetFloat(string key, float fallback = 0) => throw new NotImplementedException();
    public static string GetText(string key, string fallback = "") => throw new NotImplementedException();
    public static void SetInt(string key, int value) => throw new NotImplementedException();
    public static void SetFloat(string key, float value) => throw new NotImplementedException();
    public static void SetText(string key, string value) => throw new NotImplementedException();
    public static bool Has(string key) => throw new NotImplementedException();
    public static void Delete(string key) => throw new NotImplementedException();
    public static void DeleteAll() => throw new NotImplementedException();
    /// <summary>Asks for a write at the end of the frame.</summary>
    public static void Save() => throw new NotImplementedException();
    /// <summary>Writes now, when the window closes or loses its focus.</summary>
    public static void Flush() => throw new NotImplementedException();
    /// <summary>File of the store; null keeps everything in memory (tests, recordings).</summary>
    public static void Open(string? file) => throw new NotImplementedException();
}

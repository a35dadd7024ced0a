namespace Wickward.Engine;

/// <summary>An object tree described by a JSON file, ready to be made again and again. A field of this type takes a template's key.</summary>
public sealed class Template
{
    public string Key { get; internal set; } = "";
    /// <summary>From the content by key; an unknown key is an error with the nearest right spelling.</summary>
    public static Template Load(string key) => throw new NotImplementedException();
    public static bool Exists(string key) => throw new NotImplementedException();
    /// <summary>From text, for tests and for what code puts together.</summary>
    public static Template Parse(string json, string name = "text") => throw new NotImplementedException();
}

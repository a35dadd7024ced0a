namespace Wickward.Game;

/// <summary>Values that can be changed without a new version, read from a file that ships with the game.</summary>
public static partial class RemoteConfig
{
    public static T? GetValue<T>(string key) => Unbuilt.Note("remote values", default(T));
    public static T? GetJsonValue<T>(string key) where T : class => null;
}

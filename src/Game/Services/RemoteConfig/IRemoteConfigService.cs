namespace Wickward.Game;

/// <summary>Where fresh values come from. Every answer comes on the main thread, now or later.</summary>
public interface IRemoteConfigService
{
    void CheckDependencies(Action<bool> available);
    void SetDefaults(IReadOnlyDictionary<string, string> defaults);
    /// <summary>Always asks anew.</summary>
    void Fetch(Action finished);
    void Activate(Action finished);
    bool LastFetchSucceeded { get; }
    /// <summary>All keys that it knows: the defaults, and what was fetched over them.</summary>
    IReadOnlyDictionary<string, string> Values { get; }
}

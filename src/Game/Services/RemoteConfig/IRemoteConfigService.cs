namespace Wickward.Game;

/// <summary>Source of remote values. All answers come on the main thread, at once or later.</summary>
public interface IRemoteConfigService
{
    void CheckDependencies(Action<bool> available);
    void SetDefaults(IReadOnlyDictionary<string, string> defaults);
    /// <summary>Fetches the values anew each time.</summary>
    void Fetch(Action finished);
    void Activate(Action finished);
    bool LastFetchSucceeded { get; }
    /// <summary>All values by key: the defaults, replaced by what was fetched.</summary>
    IReadOnlyDictionary<string, string> Values { get; }
}

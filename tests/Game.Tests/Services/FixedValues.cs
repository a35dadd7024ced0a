namespace Wickward.Game.Tests;

/// <summary>A server of remote values that knows what it is told; without any it cannot be reached.</summary>
sealed class FixedValues(params (string key, string text)[] served) : IRemoteConfigService
{
    readonly Dictionary<string, string> m_values = [];

    public bool LastFetchSucceeded => served.Length > 0;
    public IReadOnlyDictionary<string, string> Values => m_values;
    public void CheckDependencies(Action<bool> available) => available(true);
    public void SetDefaults(IReadOnlyDictionary<string, string> defaults) { foreach (var (key, text) in defaults) m_values[key] = text; }
    public void Fetch(Action finished) => finished();

    public void Activate(Action finished)
    {
        foreach (var (key, text) in served) m_values[key] = text;
        finished();
    }
}

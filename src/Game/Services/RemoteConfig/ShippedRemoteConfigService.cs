namespace Wickward.Game;

/// <summary>Remote values without a server: the newest are those that came with this version. They replace what an older version has saved.</summary>
public sealed class ShippedRemoteConfigService : IRemoteConfigService
{
    readonly Dictionary<string, string> m_values = [];

    public bool LastFetchSucceeded { get; private set; }
    public IReadOnlyDictionary<string, string> Values => m_values;

    public void CheckDependencies(Action<bool> available) => available(true);

    public void SetDefaults(IReadOnlyDictionary<string, string> defaults)
    {
        foreach (var (key, text) in defaults) m_values[key] = text;
    }

    public void Fetch(Action finished)
    {
        LastFetchSucceeded = true;
        finished();
    }

    public void Activate(Action finished)
    {
        foreach (var row in ConfigObject.Load<RemoteDataConfigObject>().defaultValues) m_values[row.key] = row.Text;
        finished();
    }
}

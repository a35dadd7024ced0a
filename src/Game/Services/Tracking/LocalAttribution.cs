namespace Wickward.Game;

/// <summary>Nobody asks where a player comes from: events end here.</summary>
public sealed class LocalAttribution : IAttributionService
{
    public void Start() => Log.Info("attribution: nothing is reported");
    public void SendEvent(string name, IReadOnlyDictionary<string, string> values) { }
}

namespace Wickward.Game;

/// <summary>Receives events and reports nothing.</summary>
public sealed class LocalAttribution : IAttributionService
{
    public void Start() => Log.Info("attribution: nothing is reported");
    public void SendEvent(string name, IReadOnlyDictionary<string, string> values) { }
}

namespace Wickward.Game;

/// <summary>Tells where players come from; it takes every event, too, with all values as text.</summary>
public interface IAttributionService
{
    void Start();
    void SendEvent(string name, IReadOnlyDictionary<string, string> values);
}

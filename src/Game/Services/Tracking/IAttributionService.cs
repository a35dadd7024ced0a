namespace Wickward.Game;

/// <summary>Would tell how players came to the game. Receives every event with all values as text.</summary>
public interface IAttributionService
{
    void Start();
    void SendEvent(string name, IReadOnlyDictionary<string, string> values);
}

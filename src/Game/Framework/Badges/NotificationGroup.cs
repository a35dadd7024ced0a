namespace Wickward.Game;

/// <summary>One red dot and everything that lights it.</summary>
public sealed class NotificationGroup
{
    public int id;
    public List<string> inputKeys = [];
    public string outputKey = "EMPTY-KEY";

    public string EditorName => $"{id} - {outputKey}";
}

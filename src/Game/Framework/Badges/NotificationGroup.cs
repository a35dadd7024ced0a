namespace Wickward.Game;

/// <summary>A red dot in the data, with the keys of all news that light it.</summary>
public sealed class NotificationGroup
{
    public int id;
    public List<string> inputKeys = [];
    public string outputKey = "EMPTY-KEY";

    public string EditorName => $"{id} - {outputKey}";
}

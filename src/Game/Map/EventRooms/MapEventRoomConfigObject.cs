namespace Wickward.Game;

/// <summary>All events, with everything that is said in them.</summary>
public sealed class MapEventRoomConfigObject : ConfigObject
{
    public List<MapEventRoomLayoutInfo> layoutInfos = [];
    public List<MapEventRoomData> texts = [];

    public MapEventRoomData? GetEventRoomData(string eventIndex, int localTextId) => texts.Find(text => text.index == eventIndex && text.textLocalID == localTextId);
    public MapEventRoomLayoutInfo? GetLayoutInfo(string eventIndex) => layoutInfos.Find(info => info.eventIndex == eventIndex);
    public string GetEvenRoomLayoutName(string eventIndex) => GetLayoutInfo(eventIndex)?.layoutName ?? "";
}

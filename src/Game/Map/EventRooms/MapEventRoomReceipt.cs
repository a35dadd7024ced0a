namespace Wickward.Game;

/// <summary>A gift in an event room: the line that came with it, the relic that chance brought, and the one that the hero gave in exchange.</summary>
public readonly record struct MapEventRoomReceipt(MapEventRoomData text, Relic? drawn = null, Relic? given = null);

namespace Wickward.Game;

/// <summary>What somebody has just given: with what was said, the relic that chance brought, and the one that the hero gave for it.</summary>
public readonly record struct MapEventRoomReceipt(MapEventRoomData text, Relic? drawn = null, Relic? given = null);

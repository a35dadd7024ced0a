namespace Wickward.Engine;

/// <summary>What a tile of ground is made of; slopes rise or fall to the right and are solid below.</summary>
public enum GroundTile : byte { Air, Full, Rising, Falling }

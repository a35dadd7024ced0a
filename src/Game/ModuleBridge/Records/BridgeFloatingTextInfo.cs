namespace Wickward.Game;

/// <summary>A text that floats up at a place, in a style of this id.</summary>
public readonly record struct BridgeFloatingTextInfo(string content, Vector2 position, string floatingTextId);

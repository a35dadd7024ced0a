namespace Wickward.Game;

public readonly record struct BridgeFloatingTextInfo(string content, Vector2 position, string floatingTextId);

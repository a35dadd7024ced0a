namespace Wickward.Game;

/// <summary>A change of a resource; the sign tells gain or cost.</summary>
public readonly record struct BridgeResourceUpdateInfo(int resourceId, int value, bool isPlayAnimation);

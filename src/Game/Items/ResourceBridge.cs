namespace Wickward.Game;

/// <summary>The one path that changes gold, gems and all other resources.</summary>
public static partial class ResourceBridge
{
    public static int GetResource(int resourceType) => Unbuilt.Note("resources", 0);
    public static int GetLevelResource(int resourceId) => 0;
    public static void UpdateResource(params ReadOnlySpan<BridgeResourceUpdateInfo> infoList) => Unbuilt.Note("resources");
    public static void UpdateLevelResource(int resourceId, int value) { }
    public static void ApplyLevelResourceData() { }
}

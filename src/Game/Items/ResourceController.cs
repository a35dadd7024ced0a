namespace Wickward.Game;

public static partial class ResourceController
{
    public static event Action<BridgeResourceUpdateInfo>? updateResourceEvent;
    public static event Action<int>? updateLevelResourceEvent;
    public static event Action<IReadOnlyDictionary<int, int>>? applyLevelResourceEvent;
}

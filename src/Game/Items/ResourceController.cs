namespace Wickward.Game;

/// <summary>Changes resources and tells who listens.</summary>
public static class ResourceController
{
    public static event Action<BridgeResourceUpdateInfo>? updateResourceEvent;
    public static event Action<int>? updateLevelResourceEvent;
    /// <summary>The purse of the run, before it goes to the bank.</summary>
    public static event Action<IReadOnlyDictionary<int, int>>? applyLevelResourceEvent;
    public static event Action<ResourceBarActiveData>? setActiveResourceBarItemEvent;

    public static void UpdateResourceValue(BridgeResourceUpdateInfo info)
    {
        ResourceModel.Add(info.resourceId, info.value);
        Events.Raise(updateResourceEvent, info);
    }

    public static void UpdateLevelResource(int resourceId, int value)
    {
        ResourceModel.AddToPurse(resourceId, value);
        Events.Raise(updateLevelResourceEvent, resourceId);
    }

    public static void ApplyLevelResourceData()
    {
        Events.Raise(applyLevelResourceEvent, ResourceModel.GetLevelResourceDict());
        ResourceModel.Bank();
    }

    public static void SetActiveResourceBarItem(ResourceBarActiveData activeData) => Events.Raise(setActiveResourceBarItemEvent, activeData);
}

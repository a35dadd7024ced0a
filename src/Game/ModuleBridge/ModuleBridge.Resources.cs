namespace Wickward.Game;

public static partial class ModuleBridge
{
    public static int playerGold => GetResource(ID_GOLD);
    public static int GetResource(int resourceType) => ResourceBridge.GetResource(resourceType);
    public static int GetLevelResource(int resourceId) => ResourceBridge.GetLevelResource(resourceId);
    public static void UpdateResource(BridgeResourceUpdateInfo info) => ResourceBridge.UpdateResource(info);
    public static void UsingResource(int resourceId, int value) => ResourceBridge.UsingResource(resourceId, value);
    public static void UsingGold(int value) => UsingResource(ID_GOLD, value);
    public static void UsingAllGold() => UsingGold(playerGold);
    public static void AddGold(int value) => ResourceBridge.AddGold(value);
    /// <summary>Adds gold as a reward, which the next popup of rewards shows.</summary>
    public static void AddGoldWithNoAnimation(int value) => new RewardEntry(ID_GOLD, value).ClaimReward(1, 0, RewardRoundingMode.Ceil);
    public static void UpdateLevelResource(int resourceId, int value) => ResourceBridge.UpdateLevelResource(resourceId, value);
    /// <summary>Adds to the gold of the current floor, which is paid to the player when the floor is over.</summary>
    public static void AddLevelGold(int value) => UpdateLevelResource(ID_GOLD, value);
    public static void ApplyLevelResourceData() => ResourceBridge.ApplyLevelResourceData();
    public static void SetActiveResourceBarItem(ResourceBarActiveData activeData) => ResourceBridge.SetActiveResourceBarItem(activeData);
    public static bool HasRemoveAds() => ResourceBridge.HasRemoveAds();

    public static void RegisterUpdateResourceEvent(Action<BridgeResourceUpdateInfo> function) => ResourceController.updateResourceEvent += function;
    public static void UnregisterUpdateResourceEvent(Action<BridgeResourceUpdateInfo> function) => ResourceController.updateResourceEvent -= function;
    public static void RegisterApplyLevelResourceEvent(Action<IReadOnlyDictionary<int, int>> function) => ResourceController.applyLevelResourceEvent += function;
    public static void UnregisterApplyLevelResourceEvent(Action<IReadOnlyDictionary<int, int>> function) => ResourceController.applyLevelResourceEvent -= function;
}

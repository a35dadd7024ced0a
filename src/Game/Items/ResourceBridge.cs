namespace Wickward.Game;

/// <summary>The one path that changes gold, gems and all other resources.</summary>
public static class ResourceBridge
{
    public const int ID_GOLD = 0, ID_GEM = 1, ID_BATTLE_POINT = 3, ID_SOUL = 5, ID_PLAIN_KEY = 7, ID_GILDED_KEY = 8, ID_DOUBLE_GOLD = 9, ID_TRIPLE_GOLD = 10, ID_REMOVE_ADS = 11,
        ID_CAMPAIGN_STAR = 12, ID_EXP = 42;

    public static void Init(ResourceConfig config)
    {
        ResourceModel.Init(config);
        StartGifts.Add("gold-", [100, 1000, 10_000, 100_000], static gold => UpdateResource(new BridgeResourceUpdateInfo(ID_GOLD, gold, false)), atOnce: true);
        // Plain and gilded ones.
        StartGifts.Add("keys-", [1, 10, 100], static keys => UpdateResource(new BridgeResourceUpdateInfo(ID_PLAIN_KEY, keys, false), new BridgeResourceUpdateInfo(ID_GILDED_KEY, keys, false)), atOnce: true);
    }

    /// <summary>Every coin is counted, until there are a million.</summary>
    public static string TellAmount(int amount) => amount < 1_000_000 ? ModuleStringUtils.CoinToString(amount) : amount.FormatNumber();

    public static int GetResource(int resourceType) => ResourceModel.GetResourceValue(resourceType);
    public static ResourceTypeBase? GetResourceInfo(int resourceId) => ResourceModel.GetResourceInfo(resourceId);

    /// <summary>Each change is saved and told for itself, in order.</summary>
    public static void UpdateResource(params ReadOnlySpan<BridgeResourceUpdateInfo> infoList)
    {
        foreach (var info in infoList) ResourceController.UpdateResourceValue(info);
    }

    /// <summary>What the run has earned so far.</summary>
    /// <summary>Pays with it, and the bars count down.</summary>
    public static void UsingResource(int resourceId, int value) => UpdateResource(new BridgeResourceUpdateInfo(resourceId, -value, true));
    public static void AddGold(int value) => UpdateResource(new BridgeResourceUpdateInfo(ID_GOLD, value, true));
    public static bool HasRemoveAds() => GetResource(ID_REMOVE_ADS) > 0;

    public static int GetLevelResource(int resourceId) => ResourceModel.GetLevelResource(resourceId);
    public static void UpdateLevelResource(int resourceId, int value) => ResourceController.UpdateLevelResource(resourceId, value);
    /// <summary>Gold of this run that a restart of the floor does not take back.</summary>
    public static void AddLevelGoldForGood(int value)
    {
        ResourceModel.KeepInPurse(value);
        UpdateLevelResource(ID_GOLD, value);
    }

    public static void ApplyLevelResourceData() => ResourceController.ApplyLevelResourceData();
    public static void SetActiveResourceBarItem(ResourceBarActiveData activeData) => ResourceController.SetActiveResourceBarItem(activeData);

    public static void RegisterUpdateGoldModifierBaseStatEvent(Action handler) => CharacterStatsController.updateGoldModifierBaseStatEvent += handler;
}

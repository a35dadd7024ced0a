namespace Wickward.Game;

/// <summary>The night shop: packs that are gifts, and chests that keys open. Nothing here costs money.</summary>
public static class ShopBridge
{
    static ShopPanelTabType s_tab;

    /// <summary>A pack was taken: here, or anywhere else in the game.</summary>
    public static Signal takePackEvent = new();

    /// <summary>A chest was opened since somebody came in.</summary>
    public static bool HasRolledGachaPerInstance { get; set; }

    public static void Init(ShopConfigObject config)
    {
        ShopModel.Init(config);
        SceneNames.AddPopup(PopupType.ChestInfo, static () => ShopEquipmentType.Premium);
        SceneNames.AddPopup(PopupType.SummonResult, static () => new ShopChestContents(ShopEquipmentType.Premium, [.. ItemBridge.GetEquipmentPool().Take(ShopChest.Many).Select(static (piece, i) => (piece.id, i % 5))]));
    }

    public static ShopConfigObject GetConfig() => ShopModel.Config;
    public static ShopEquipmentItemInfo GetChest(ShopEquipmentType chest) => chest == ShopEquipmentType.Normal ? ShopModel.Config.shopEquipmentInfos.normalChestInfo : ShopModel.Config.shopEquipmentInfos.premiumChestInfo;
    public static void UpdateEquipmentType(ShopEquipmentType type) => MainController.OpenPopup(PopupType.ChestInfo, type);

    public static ShopPanelTabType GetTabType() => s_tab;
    public static void UpdateTabType(ShopPanelTabType type)
    {
        s_tab = type;
        if (Family(type) is { } family) NotificationBridge.UpdateReceiver($"shop-{family}-pack-available", false);
    }

    /// <summary>With this shelf in front.</summary>
    public static void OpenPanel(ShopPanelTabType type)
    {
        UpdateTabType(type);
        MainController.OpenHomePanel(HomeUIPanelState.Shop);
    }

    static string? Family(ShopPanelTabType type) => type switch
    {
        ShopPanelTabType.SpecialPack => "special",
        ShopPanelTabType.ChapterPack => "chapter",
        ShopPanelTabType.Gem => "gem",
        _ => null,
    };

    /// <summary>The first chapter has its pack from the start, each other one from the first win in it.</summary>
    public static bool IsChapterOpen(int chapter) => MapProgress.FurthestChapter().chapterIndex >= chapter;

    /// <summary>Something on this shelf can still be taken. Gems never run out.</summary>
    static bool HasPacks(string family) => family switch
    {
        "special" => GetConfig().shopSpecialPackInfos.Exists(static pack => !IsPackPurchased($"{pack.type}")),
        "chapter" => Enumerable.Range(0, GetConfig().shopChapterPackInfos.Count).Any(static chapter => IsChapterOpen(chapter) && !IsPackPurchased($"chapter-{chapter}")),
        _ => true,
    };

    public static bool IsPackPurchased(string name) => ShopModel.IsPackPurchased(name);
    public static void SetPackPurchased(string name)
    {
        ShopModel.SetPackPurchased(name, true);
        takePackEvent.Raise();
    }
    public static void RemovePackPurchased(string name) => ShopModel.SetPackPurchased(name, false);
    public static bool IsFirstTopUp() => ShopModel.IsFirstTopUp;
    /// <summary>Something was taken off these shelves, however long ago.</summary>
    public static bool HasTakenAny => !IsFirstTopUp() || GetConfig().shopSpecialPackInfos.Exists(static pack => IsPackPurchased($"{pack.type}"))
        || Enumerable.Range(0, GetConfig().shopChapterPackInfos.Count).Any(static chapter => IsPackPurchased($"chapter-{chapter}"));

    /// <summary>Everything in it, once. Who shows it later calls <see cref="RewardBridge.ShowCachedReward"/>.</summary>
    public static bool TakePack(string name, List<RewardEntry> rewards, bool show = true)
    {
        if (IsPackPurchased(name)) return false;
        SetPackPurchased(name);
        Pay(rewards, show);
        return true;
    }

    /// <summary>As often as one likes; the bonus comes once over all of them.</summary>
    public static void TakeGems(ShopGemPackInfo pack)
    {
        var bonus = IsFirstTopUp() ? pack.firstPurchaseBonus : 0;
        ShopModel.IsFirstTopUp = false;
        takePackEvent.Raise();
        Pay([new(ResourceBridge.ID_GEM, pack.gemAmount + bonus)]);
    }

    static void Pay(List<RewardEntry> rewards, bool show = true)
    {
        foreach (var reward in rewards) reward.ClaimReward(1, 0, RewardRoundingMode.Ceil);
        Store.Save();
        if (show) RewardBridge.ShowCachedReward();
    }

    public static void UpdateNotificationState()
    {
        ShopModel.FollowDay();
        foreach (var family in (ReadOnlySpan<string>)["special", "chapter", "gem"]) NotificationBridge.UpdateReceiver($"shop-{family}-pack-available", HasPacks(family) && ShopModel.IsNews(family));
        foreach (var type in Enum.GetValues<ShopEquipmentType>())
        {
            var (chest, name) = (GetChest(type), type == ShopEquipmentType.Normal ? "normal" : "premium");
            NotificationBridge.UpdateReceiver($"{name}-chest-free-available", ShopModel.GetOpenTimes(type, false) < chest.freeOpenAmount);
            NotificationBridge.UpdateReceiver($"{name}-chest-single-available", chest.rarityInfos.Count > 0 && chest.Price(false).Enough);
            NotificationBridge.UpdateReceiver($"{name}-chest-multi-available", chest.rarityInfos.Count > 0 && chest.Price(true).Enough);
        }
    }
}

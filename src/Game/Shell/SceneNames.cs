namespace Wickward.Game;

/// <summary>Opens any place of the game by its name, so that everybody can look at it without playing there.</summary>
public static class SceneNames
{
    static readonly Dictionary<string, Action<string>> s_ways = new()
    {
        ["test-floor"] = _ => FloorVisit.Open(FloorVisit.TestFloor),
        ["level-"] = FloorVisit.Open,
        ["gallery"] = Gallery.Open,
        ["fight/"] = MonsterShow.Open,
        ["home"] = _ => OpenHome(null),
        ["run"] = _ => OpenRun(null),
        ["floor-choice"] = _ => OpenRun(ModuleBridge.CompleteLevel),
        // A floor's key, sent at its door: "send/level-reward".
        ["send/"] = static name => OpenRun(() => GameController.DoTrigger(name["send/".Length..], true, null)),
        ["run-end/"] = OpenRunEnd,
        ["panel/"] = OpenPanel,
        // A shelf of the shop: "shop/gem".
        ["shop/"] = static name => { if (Find<ShopPanelTabType>(name) is { } tab) OpenHome(() => ModuleBridge.OpenShopPanel(tab)); },
        ["popup/"] = OpenPopup,
        ["cut-scene/"] = OpenCutScene,
        ["mask/"] = name =>
        {
            if (Find<MaskTransitionType>(name) is { } mask) OpenHome(() => ModuleBridge.PlayMaskTransition(new(mask, delayOutMaskDuration: 0.8f)));
        },
    };

    /// <summary>A feature adds a name, or the beginning of names that end with '-' or '/'.</summary>
    public static void Add(string name, Action<string> open) => s_ways[name] = open;

    public static void Open(string name)
    {
        foreach (var (way, open) in s_ways)
        {
            if (way != name && !(way[^1] is '-' or '/' && name.StartsWith(way, StringComparison.Ordinal))) continue;
            open(name);
            return;
        }
        Log.Error($"no scene '{name}'{Spelling.Hint(name, s_ways.Keys)}; there are {string.Join(", ", s_ways.Keys.Select(way => way[^1] is '-' or '/' ? way + "..." : way))}");
    }

    static void OpenHome(Action? then) => Begin(SceneType.Home, static () => MainController.OpenScene(SceneType.Home), then);
    static void OpenRun(Action? then) => Begin(SceneType.Game, ModuleBridge.PlayGame, then);

    static void Begin(SceneType scene, Action first, Action? then)
    {
        GameSceneManager.First = first;
        Scene.Instantiate(GameAssetManager.GameScene);
        if (then != null) MainController.readySceneEvent += Ready;

        void Ready(SceneType ready)
        {
            if (ready != scene) return;
            MainController.readySceneEvent -= Ready;
            then();
        }
    }

    /// <summary>"run-end/won" or "run-end/lost", of a run in which some fell.</summary>
    static void OpenRunEnd(string name) => OpenRun(() =>
    {
        var won = name.EndsWith("won", StringComparison.Ordinal);
        for (var floor = 0; floor < 3; floor++)
        {
            for (var enemy = 1; enemy < 10; enemy++) EnemyBridge.UpdateEnemyWorldDeadLevelData(new(enemy, floor), floor);
            ModuleBridge.AddLevelGold(120 + floor * 70);
            ModuleBridge.ApplyAllLevelData();
        }
        ModuleBridge.UpdateLevelIndexPlayerDied(won ? -1 : 2);
        ModuleBridge.ShowCompleteRunner(new(won ? MapCompleteGameType.Win : MapCompleteGameType.Lose));
    });

    /// <summary>By number or by name: "panel/10", "panel/Shop".</summary>
    static void OpenPanel(string name)
    {
        if (Find<HomeUIPanelState>(name) is { } panel) OpenHome(() => MainController.OpenHomePanel(panel));
    }

    /// <summary>Each over the screen where players meet it.</summary>
    static void OpenPopup(string name)
    {
        if (Find<PopupType>(name) is not { } popup) return;
        void Open()
        {
            // These show what somebody asks for.
            if (popup == PopupType.RelicFound) RelicBridge.UpdateRelicFound("relic-reaper-spark");
            if (popup == PopupType.Confirm) MainScene.AskToQuit();
            else if (popup == PopupType.Sponsor) new SponsorAds().ShowRewarded("", new(static () => { }, static () => { }, static () => { }, static () => { }));
            else if (popup == PopupType.ResourceInfo) ModuleBridge.OpenResourceInfoPopup(ItemBridge.GetItemInfo(7), -1, 0, false);
            else if (popup == PopupType.EquipmentInfo) ModuleBridge.OpenEquipmentInfoPopup(ItemBridge.GetItemInfo(1002), 1, 3, false);
            else ModuleBridge.OpenPopup(popup);
        }
        if (popup is PopupType.Pause or PopupType.RelicSelection or PopupType.WeaponSwitch or PopupType.SpellSwitch or PopupType.TalentSwitch or PopupType.RelicFound
            or PopupType.TraitIntroduction or PopupType.Revive or PopupType.StatInfo or PopupType.BoosterIngame or PopupType.EventRoom or PopupType.EventRoomReward
            or PopupType.TraitBoosterIngame) OpenRun(Open);
        else OpenHome(Open);
    }

    /// <summary>One that follows on a death: "cut-scene/collector".</summary>
    static void OpenCutScene(string name)
    {
        var scene = name.Replace("cut-scene/", "scene-");
        OpenRun(() => CutSceneBridge.PlayCutSceneOnDeath(new() { key = scene, cutSceneAssetRef = scene }, static () => { }));
    }

    static T? Find<T>(string name) where T : struct, Enum
    {
        var word = name[(name.IndexOf('/') + 1)..];
        if (Enum.TryParse<T>(word, true, out var value) && Enum.IsDefined(value)) return value;
        Log.Error($"no scene '{name}'{Spelling.Hint(word, Enum.GetNames<T>())}");
        return null;
    }
}

using System.Globalization;

namespace Wickward.Game.Tests;

/// <summary>The armoury at home, and what it is good for.</summary>
public sealed class ArmouryTests : ScreenWorld
{
    static string Text(string path) => Scene.First<EquipmentPanelView>()!.Object.Find(path)!.Need<UiText>().Text;

    static void Click<T>(string path) where T : Component => Scene.First<T>()!.Object.Find(path)!.Need<Button>().Click();

    [Fact]
    public void WhatItPromisesIsWhatHeHasInTheRun()
    {
        Open("home");
        EquipmentBridge.UpdateEquipmentAmount([new(1002, 3, 1)]);
        ResourceBridge.UpdateResource(new BridgeResourceUpdateInfo(0, 100, false), new BridgeResourceUpdateInfo(20, 2, false));
        ModuleBridge.OpenEquipmentPanel();
        var common = Text("hand/attack/value");
        Click<EquipmentPanelView>("best");
        Assert.Equal("Express Sabre", Text("hand/name"));
        Click<EquipmentPanelView>("slot-0");
        Assert.True(FramesUntil(() => Scene.First<PopupEquipmentUpgradeView>() != null));
        Frames(60);
        Click<PopupEquipmentUpgradeView>("panel/raise");
        Click<PopupEquipmentUpgradeView>("panel/close");
        Frames(60);
        Assert.Equal("Lv.2", Text("slot-0/level/label"));
        var promised = Text("hand/attack/value");
        Assert.NotEqual(common, promised);
        ModuleBridge.OpenHomePanel();
        Play();
        Assert.Equal((promised, 1002), (MathF.Round(WeaponBridge.GetStroke(0).Damage).ToString(CultureInfo.InvariantCulture), EquipmentBridge.GetCurrentEquipmentId(WeaponBridge.GetCurrentWeaponId())));
    }

    /// <summary>Taps come too early, and again.</summary>
    [Fact]
    public void WhatThePressMakesIsShownOnce()
    {
        Open("home");
        EquipmentBridge.UpdateEquipmentAmount([new(1021, 1, 3)]);
        ModuleBridge.OpenEquipmentPanel();
        Click<EquipmentPanelView>("press");
        Assert.True(FramesUntil(() => Scene.First<PopupRewardView>() != null));
        Click<PopupRewardView>("go-on");
        Frames(30);
        Assert.Single(Scene.First<PopupRewardView>()!.Object.Find("rewards")!.Children);
        Click<PopupRewardView>("shade");
        Click<PopupRewardView>("shade");
        Assert.True(FramesUntil(() => !PopupManager.IsAnyOpen, 120));
        Assert.Equal((1, 0, false), (EquipmentBridge.GetEquipmentAmount(1021, 2), RewardBridge.GetCachedReward().Count, Scene.First<EquipmentPanelView>()!.Object.Find("press")!.Need<Button>().Interactable));
    }

    [Fact]
    public void EpicPiecesAreMergedOnlyWhenSomebodyAgrees()
    {
        Open("home");
        EquipmentBridge.UpdateEquipmentAmount([new(1002, 3, 1), new(1001, 3, 1), new(1000, 3, 1)]);
        ModuleBridge.OpenEquipmentPanel();
        Assert.False(EquipmentBridge.CheckCanQuickMerge());
        ModuleBridge.OpenEquipmentUpgradePopup(1002, 3, false);
        Assert.True(FramesUntil(() => Scene.First<PopupEquipmentUpgradeView>() != null));
        Frames(30);
        Click<PopupEquipmentUpgradeView>("panel/merge");
        Assert.True(FramesUntil(() => Scene.First<PopupConfirmView>() != null));
        Frames(30);
        Assert.Equal(0, EquipmentBridge.GetEquipmentAmount(1002, 4));
        var buttons = new List<Button>();
        Scene.All(buttons);
        buttons.Find(button => button.Object.Find("label")?.Get<UiText>()?.Text == "Press" && button.Object.Name != "press")?.Click();
        Assert.True(FramesUntil(() => Scene.First<PopupRewardView>() != null));
        Assert.Equal((1, 0, 0, 0), (EquipmentBridge.GetEquipmentAmount(1002, 4), EquipmentBridge.GetEquipmentAmount(1002, 3), EquipmentBridge.GetEquipmentAmount(1001, 3), EquipmentBridge.GetEquipmentAmount(1000, 3)));
    }
}

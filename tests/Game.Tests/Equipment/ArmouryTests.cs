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
}

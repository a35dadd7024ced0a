namespace Wickward.Game.Tests;

/// <summary>Values are there before the first run, and the last known ones stand in when nothing can be fetched.</summary>
public sealed class RemoteConfigTests : GameWorld
{
    [Fact]
    public void LastKnownValuesStandIn()
    {
        Store.Open(null);
        Launch(new FixedValues(("NUM_SHOW_POPUP_REVIVE", "3"), ("SHOW_POPUP_SELECT_LEVEL", "false"), ("NEW", "3.5")), before: 0);
        Assert.Equal((3, false, 3.5f), (RemoteConfig.GetValue<int>("NUM_SHOW_POPUP_REVIVE"), RemoteConfig.GetValue<bool>("SHOW_POPUP_SELECT_LEVEL"), RemoteConfig.GetValue<float>("NEW")));
        Launch(new FixedValues(), before: 0);
        Assert.Equal((3, false), (RemoteConfig.GetValue<int>("NUM_SHOW_POPUP_REVIVE"), RemoteConfig.GetValue<bool>("SHOW_POPUP_SELECT_LEVEL")));
        // What ships with a new version wins over what an old one left behind.
        Launch(new ShippedRemoteConfigService(), before: 0);
        Assert.Equal((1, true), (RemoteConfig.GetValue<int>("NUM_SHOW_POPUP_REVIVE"), RemoteConfig.GetValue<bool>("SHOW_POPUP_SELECT_LEVEL")));
        Assert.Equal(500, RemoteConfig.GetJsonComplicatedValue<Codes>("GIFT_CODE")!.codes[0].rewards[0].amount);
        Assert.Null(RemoteConfig.GetJsonComplicatedValue<Codes>("SHOW_IN_APP_REVIEW"));
    }

    static void Launch(IRemoteConfigService service, int before)
    {
        RemoteConfig.Service = service;
        RemoteConfig.Prepare();
        Assert.Equal(before, RemoteConfig.GetValue<int>("NUM_SHOW_POPUP_REVIVE"));
        SystemController.InitAnalytics();
        Assert.True(RemoteConfig.fetchComplete);
    }

    sealed class Codes { public List<Code> codes = []; }
    sealed class Code { public List<Reward> rewards = []; }
    sealed class Reward { public int amount; }
}

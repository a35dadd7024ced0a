namespace Wickward.Game.Tests;

/// <summary>A red dot is lit while any of its news is on, and not longer.</summary>
public sealed class BadgeTests : GameWorld
{
    [Fact]
    public void DotFollowsItsNews()
    {
        NotificationBridge.Init(new NotificationConfig
        {
            m_notifGroups = [new() { outputKey = "home", inputKeys = ["chest", "quest"] }, new() { outputKey = "shop", inputKeys = ["chest"] }],
        });
        var told = new List<string>();
        NotificationBridge.UpdateReceiver("quest", true);
        var home = NotificationBridge.RegisterEmitter("home", on => told.Add($"home {on}"));
        NotificationBridge.ActivateEmitter("home");
        NotificationBridge.RegisterEmitter("shop", on => told.Add($"shop {on}"));
        NotificationBridge.UpdateReceiver("chest", true);
        NotificationBridge.UpdateReceiver("chest", true);
        NotificationBridge.UpdateReceiver("quest", false);
        NotificationBridge.UpdateReceiver("chest", false);
        NotificationBridge.UnRegisterEmitter("home", home);
        NotificationBridge.UpdateReceiver("quest", true);
        Assert.Equal(["home True", "home True", "shop True", "home True", "home False", "shop False"], told);
        Assert.Equal(1, NotificationBridge.RegisterEmitter("home", _ => { }));
    }

    [Fact]
    public void ButtonShowsItsDot()
    {
        NotificationBridge.Init(ConfigObject.Load<NotificationConfig>());
        NotificationBridge.UpdateReceiver("quest-noti-available", true);
        var template = Template.Parse("""{ "UiCanvas": {}, "children": [{ "use": "news-badge", "NotificationView": { "m_emitterKey": "out-home-quest" } }] }""");
        var dot = Scene.Instantiate(template).Children[0].Need<UiImage>();
        Assert.True(dot.Enabled);
        NotificationBridge.UpdateReceiver("quest-noti-available", false);
        Assert.False(dot.Enabled);
    }
}

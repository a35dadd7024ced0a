namespace Wickward.Game.Tests;

/// <summary>What the player sets counts at once and after the next start; a gift code pays once.</summary>
public sealed class SettingsTests : GameWorld
{
    public override void Dispose()
    {
        Clock.Release();
        Store.Open(null);
        SettingHomeBridge.Init(ConfigObject.Load<SettingHomeConfigObject>());
        SoundManager.Init();
        RewardBridge.ClearCachedReward();
        base.Dispose();
    }

    [Fact]
    public void SettingsApplyAndAreKept()
    {
        Open("popup/31");
        Assert.True(FramesUntil(() => Scene.First<SettingHomePopupView>() != null));
        var popup = Scene.First<SettingHomePopupView>()!.Object;
        popup.FindDeep("music")!.Find("slider")!.Need<Slider>().Value = 0.25f;
        popup.FindDeep("sound")!.Find("toggle")!.Need<Toggle>().IsOn = false;
        Assert.Equal((0.25f, false), (SoundManager.GetMusicVolume(), Sounds.On));

        popup.FindDeep("language")!.Need<Button>().Click();
        Assert.True(FramesUntil(() => Scene.First<SettingHomeLanguagePopupView>() != null));
        var languages = Scene.First<SettingHomeLanguagePopupView>()!.Object;
        foreach (var row in languages.FindDeep("content")!.Children)
            if (row.Find("name")!.Need<UiText>().Text == "Tiếng Việt") row.Need<Button>().Click();
        Assert.Equal("Cài đặt", Texts.Get("settings-title"));
        Assert.Equal("Tiếng Việt", popup.FindDeep("language")!.Find("name")!.Need<UiText>().Text);

        // The next start.
        Texts.Language = "en";
        Music.Volume = 1;
        Sounds.On = true;
        SoundManager.Init();
        SettingHomeBridge.Init(ConfigObject.Load<SettingHomeConfigObject>());
        Assert.Equal(("vi", 0.25f, false), (Texts.Language, SoundManager.GetMusicVolume(), Sounds.On));
    }

    [Fact]
    public void GiftCodePaysOnce()
    {
        Open("popup/33");
        Assert.True(FramesUntil(() => Scene.First<SettingHomeGiftCodePopupView>() != null));
        var notices = new List<string>();
        void OnNotice(string text, SpriteFrame? icon) => notices.Add(text);
        MainController.noticeEvent += OnNotice;
        var popup = Scene.First<SettingHomeGiftCodePopupView>()!;
        foreach (var code in (string[])["", "lastlamp", " FirstLamp ", "FIRSTLAMP"])
        {
            popup.Object.FindDeep("input")!.Need<TextInput>().Text = code;
            popup.ConfirmOnClick();
        }
        MainController.noticeEvent -= OnNotice;
        Assert.Equal(500, ModuleBridge.playerGold);
        Assert.Equal(["Invalid gift code", "Invalid gift code", "Gift code used"], notices.Where(text => !text.StartsWith('+')));
        Assert.Equal("FIRSTLAMP", Store.GetText("setting-gift-code"));
    }

    [Theory]
    [InlineData("2030-06-15", true)]
    [InlineData("2030-06-14", false)]
    [InlineData("2031-01-01", true)]
    [InlineData("2030", false)]
    [InlineData("2031", true)]
    [InlineData("soon", false)]
    public void GiftCodesEndWithTheirLastDay(string lastDay, bool valid)
    {
        Clock.Hold(new(2030, 6, 15, 23, 59, 0, DateTimeKind.Utc));
        Assert.Equal(valid, SettingHomeLogic.IsExpireDateValid(lastDay));
    }
}

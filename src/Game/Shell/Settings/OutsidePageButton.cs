namespace Wickward.Game;

/// <summary>Opens a page outside the game. Without an address there is no button.</summary>
public sealed class OutsidePageButton : Component
{
    OutsidePage m_page;
    /// <summary>Noted with each click, if it has a name.</summary>
    string m_event = "";

    protected override void Awake()
    {
        // Nothing but a page: a setting must not start a program.
        if (!Uri.TryCreate(SettingHomeModel.config.AddressOf(m_page), UriKind.Absolute, out var page) || page.Scheme != Uri.UriSchemeHttps)
        {
            Object.SetActive(false);
            return;
        }
        Object.Need<Button>().Clicked += () =>
        {
            if (m_event != "") TrackingManager.Log(m_event);
            Platform.Browser.Open(page);
        };
    }
}

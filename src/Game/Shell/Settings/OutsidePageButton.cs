namespace Wickward.Game;

/// <summary>A button that opens a web page about the game. Hidden when the page has no address.</summary>
public sealed class OutsidePageButton : Component
{
    OutsidePage m_page;
    /// <summary>Name in the log of events; empty for none.</summary>
    string m_event = "";

    protected override void Awake()
    {
        // Only web pages: an address in the settings must not start a program.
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

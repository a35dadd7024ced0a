namespace Wickward.Game;

/// <summary>
/// What the sponsor's popup shows and reports: <see cref="Shown"/> when it is there, <see cref="Earn"/> when the card was looked at
/// long enough, <see cref="Gone"/> when it closes, however that happens.
/// </summary>
public static class SponsorBridge
{
    static AdShow? s_show;
    static bool s_shown, s_earned;
    static int s_number;

    public static SponsorCard Card { get; private set; } = new();
    /// <summary>Real seconds until the reward is earned.</summary>
    public static float Seconds { get; private set; }
    /// <summary>False for a card between two screens: it can be closed at once.</summary>
    public static bool HasReward { get; private set; }

    /// <summary>Returns the number of this showing.</summary>
    internal static int Open(SponsorCard card, float seconds, bool reward, AdShow show)
    {
        (Card, Seconds, HasReward, s_show, s_shown, s_earned) = (card, seconds, reward, show, false, false);
        MainController.OpenPopup(new(PopupType.Sponsor, true, true));
        return ++s_number;
    }

    public static void Shown()
    {
        if (s_show == null || s_shown) return;
        s_shown = true;
        s_show.Value.Displayed();
    }

    public static void Earn()
    {
        if (s_show == null || s_earned || !HasReward) return;
        s_earned = true;
        s_show.Value.Rewarded();
    }

    public static void Gone()
    {
        if (s_show is not { } show || !s_shown) return;
        s_show = null;
        show.Closed();
    }

    /// <summary>Nobody has opened the popup.</summary>
    internal static void GiveUp(int number)
    {
        if (s_show is not { } show || s_shown || number != s_number) return;
        s_show = null;
        MainController.ClosePopup(new(PopupType.Sponsor, false, false));
        show.Failed();
    }
}

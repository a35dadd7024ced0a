namespace Wickward.Game;

/// <summary>Advertisements on a machine without any: interstitials pass at once, a rewarded one is a sponsor's card.</summary>
public static partial class AdsManager
{
    /// <summary>The continuation runs exactly once, with or without a picture in between.</summary>
    public static void ShowInterstitial(string location, Action? doAction) => doAction?.Invoke();
    /// <summary>The continuation runs only when the reward was earned.</summary>
    public static void ShowVideoReward(string location, Action doAction) => Unbuilt.Note("sponsors");
}

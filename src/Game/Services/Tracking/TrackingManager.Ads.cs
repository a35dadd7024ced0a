using System.Globalization;

namespace Wickward.Game;

/// <summary>Events about sponsors.</summary>
public sealed partial class TrackingManager
{
    public static void ShowInterstitial(string name) => Log($"INTERSTITIAL_{name.ToUpperInvariant()}", ("run_index", PanelCompleteBridge.GetShowPanelCompleteCount().ToString(CultureInfo.InvariantCulture)));
    public static void InterstitialShow() => Log("interstial_show");
    public static void InterstitialComplete() => Log("interstial_show_completed");
    public static void VideoRewardShow() => Log("rewarded_show");
    public static void VideoRewardComplete() => Log("rewarded_show_complete");
}

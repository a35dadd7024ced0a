using System.Globalization;

namespace Wickward.Game;

/// <summary>The current season of the lamp road as it is saved: its start, and what is claimed.</summary>
public static class BattlePassModel
{
    public const string KEY_IS_PREMIUM = "battle-pass-is-premium", KEY_START_TIME = "battle-pass-start-time", KEY_PREMIUM_CLAIMED_INDEX = "battle-pass-premium-claimed-index",
        KEY_FREE_CLAIMED_INDEX = "battle-pass-free-claimed-index";
    const string News = "x-battle-pass-news";

    static DateTime s_start = DateTime.MaxValue;

    public static BattlePassConfigObject config { get; private set; } = new();
    public static RewardTrack Track { get; private set; } = new();
    /// <summary>True until players have read on the lamp road that a new season has begun.</summary>
    public static bool IsNews { get; set; }
    /// <summary>Start of the season in universal time. A start in the future comes from a wrong clock and becomes now, or the season would never end.</summary>
    public static DateTime StartTime => s_start > Clock.UtcNow ? s_start = Clock.UtcNow : s_start;

    public static void Init(BattlePassConfigObject configObject)
    {
        config = configObject;
        LoadData();
        BattlePassLogic.UpdateNotificationState();
    }

    static void LoadData()
    {
        Track = new()
        {
            isPremium = Store.GetInt(KEY_IS_PREMIUM) == 1,
            premiumClaimedIndex = Store.GetInt(KEY_PREMIUM_CLAIMED_INDEX, -1),
            freeClaimedIndex = Store.GetInt(KEY_FREE_CLAIMED_INDEX, -1),
        };
        Track.Fit(config.milestoneInfos.Count);
        IsNews = Store.GetInt(News) == 1;
        var known = StoredText.TryRead(KEY_START_TIME, Store.GetText(KEY_START_TIME, "0"), static text => DateTime.FromFileTimeUtc(long.Parse(text, CultureInfo.InvariantCulture)), out var start);
        // A player's first season begins with the first start of the game.
        s_start = known && start.Year > 1601 ? start : Clock.UtcNow;
        SaveData();
    }

    public static void SaveData()
    {
        Store.SetInt(KEY_IS_PREMIUM, Track.isPremium ? 1 : 0);
        Store.SetText(KEY_START_TIME, StartTime.ToFileTimeUtc().ToString(CultureInfo.InvariantCulture));
        Store.SetInt(KEY_PREMIUM_CLAIMED_INDEX, Track.premiumClaimedIndex);
        Store.SetInt(KEY_FREE_CLAIMED_INDEX, Track.freeClaimedIndex);
        Store.SetInt(News, IsNews ? 1 : 0);
        Store.Save();
    }

    /// <summary>Begins a season now, with nothing claimed and the gilded row closed. Players who had no points in the last one get no news of it.</summary>
    public static void BeginSeason(bool isNews)
    {
        (Track, s_start, IsNews) = (new(), Clock.UtcNow, isNews);
        SaveData();
    }
}

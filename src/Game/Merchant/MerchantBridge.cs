namespace Wickward.Game;

/// <summary>Unclaimed luggage: three belts with cases that are free to take, renewed each day, week and month.</summary>
public static class MerchantBridge
{
    static MerchantBelt[] s_belts = [];

    public static void Init(MerchantConfigObject config)
    {
        s_belts = [new("daily", Period.Day, config.dailyPackInfo), new("weekly", Period.Week, config.weeklyPackInfo), new("monthly", Period.Month, config.monthlyPackInfo)];
        // A belt first turns one period after the first start of the game.
        SaveData();
    }

    public static MerchantBelt GetBelt(Period period) => s_belts[(int)period];

    /// <summary>Saves all belts.</summary>
    public static void SaveData()
    {
        foreach (var belt in s_belts) belt.Save();
    }

    /// <summary>Lights or clears the dot of each belt.</summary>
    public static void UpdateNotificationState()
    {
        foreach (var belt in s_belts) belt.UpdateNotification();
    }
}

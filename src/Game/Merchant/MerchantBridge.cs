namespace Wickward.Game;

/// <summary>Unclaimed luggage: three belts of cases that anybody may take. They turn each day, each week and each month.</summary>
public static class MerchantBridge
{
    static MerchantBelt[] s_belts = [];

    public static void Init(MerchantConfigObject config)
    {
        s_belts = [new("daily", Period.Day, config.dailyPackInfo), new("weekly", Period.Week, config.weeklyPackInfo), new("monthly", Period.Month, config.monthlyPackInfo)];
        // The first turn counts from the first start.
        SaveData();
    }

    public static MerchantBelt GetBelt(Period period) => s_belts[(int)period];

    public static void SaveData()
    {
        foreach (var belt in s_belts) belt.Save();
    }

    public static void UpdateNotificationState()
    {
        foreach (var belt in s_belts) belt.UpdateNotification();
    }
}

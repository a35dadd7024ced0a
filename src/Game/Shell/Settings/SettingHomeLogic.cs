using System.Globalization;

namespace Wickward.Game;

/// <summary>Rules of gift codes: once for each player, until their last day is over.</summary>
public static class SettingHomeLogic
{
    /// <summary>Pays a gift code. One that gives nothing is not used up. The message is a text for the player, or empty.</summary>
    public static (bool claimed, string message) ClaimGiftCode(string code)
    {
        if (SettingHomeModel.IsGiftCodeUsed(code)) return (false, Texts.Get("gift-code-used"));
        if (SettingHomeModel.GetGiftCodeData(code) is not { } gift) return (false, Texts.Get("gift-code-invalid"));
        if (!string.IsNullOrEmpty(gift.expireDate) && !IsExpireDateValid(gift.expireDate)) return (false, Texts.Get("gift-code-expired"));
        var paid = ClaimRewards(gift.rewards ?? []);
        if (paid) SettingHomeController.UpdateGiftCodeUsed(gift.code!);
        return (paid, "");
    }

    /// <summary>True until the end of this day, written as year-month-day. Missing parts count as the first.</summary>
    public static bool IsExpireDateValid(string expireDate)
    {
        var parts = expireDate.Split('-');
        var today = Clock.UtcNow;
        return (Math.Max(Part(0), 0), Math.Clamp(Part(1), 1, 12), Math.Clamp(Part(2), 1, 31)).CompareTo((today.Year, today.Month, today.Day)) >= 0;

        int Part(int index) => index < parts.Length && TryNumber(parts[index], out var number) ? number : 0;
    }

    static bool ClaimRewards(List<GiftCodeJsonDataReward> rewards)
    {
        var paid = false;
        foreach (var reward in rewards)
        {
            if (reward.amount <= 0 || !TryNumber(reward.type, out var itemId) || !ItemBridge.HasItem(itemId)) continue;
            new RewardEntry(itemId, reward.amount).ClaimReward(1, 0, RewardRoundingMode.Ceil);
            paid = true;
        }
        return paid;
    }

    static bool TryNumber(string? text, out int number) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out number);
}

namespace Wickward.Game;

/// <summary>One gift code.</summary>
public sealed class GiftCodeJsonDataCode
{
    public string? code;
    /// <summary>Last day, in UTC: 2030-12-31. Without one the code lasts for ever.</summary>
    public string? expireDate;
    public List<GiftCodeJsonDataReward>? rewards;
}

namespace Wickward.Game;

/// <summary>A gift code as it is published.</summary>
public sealed class GiftCodeJsonDataCode
{
    public string? code;
    /// <summary>Last day in UTC as 2030-12-31; without one the code is valid for ever.</summary>
    public string? expireDate;
    public List<GiftCodeJsonDataReward>? rewards;
}

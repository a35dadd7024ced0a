namespace Wickward.Game;

/// <summary>All published gift codes, from the remote value GIFT_CODE.</summary>
public sealed class GiftCodeJsonDataRoot
{
    public List<GiftCodeJsonDataCode>? codes;
}

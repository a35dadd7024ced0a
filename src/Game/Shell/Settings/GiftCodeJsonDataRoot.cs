namespace Wickward.Game;

/// <summary>The published gift codes, as the remote value GIFT_CODE lists them.</summary>
public sealed class GiftCodeJsonDataRoot
{
    public List<GiftCodeJsonDataCode>? codes;
}

namespace Wickward.Game;

/// <summary>An item that a gift code gives.</summary>
public sealed class GiftCodeJsonDataReward
{
    /// <summary>Id of the item as text.</summary>
    public string? type;
    public int amount;
}

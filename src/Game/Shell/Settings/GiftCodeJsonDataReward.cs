namespace Wickward.Game;

/// <summary>One thing that a gift code gives.</summary>
public sealed class GiftCodeJsonDataReward
{
    /// <summary>Id of the item, written as text.</summary>
    public string? type;
    public int amount;
}

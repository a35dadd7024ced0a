namespace Wickward.Game;

/// <summary>Points from the data of another feature to an item.</summary>
public sealed class ItemReference
{
    public int itemId;
}

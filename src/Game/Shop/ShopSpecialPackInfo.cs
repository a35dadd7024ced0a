namespace Wickward.Game;

/// <summary>A special pack, which every player can take once.</summary>
public sealed class ShopSpecialPackInfo
{
    public ShopSpecialPackType type;
    public List<RewardEntry> rewards = [];
}

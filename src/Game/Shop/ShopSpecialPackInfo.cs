namespace Wickward.Game;

public sealed class ShopSpecialPackInfo
{
    public ShopSpecialPackType type;
    public List<RewardEntry> rewards = [];
}

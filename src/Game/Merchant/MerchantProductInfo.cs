namespace Wickward.Game;

/// <summary>A case that nobody has claimed.</summary>
public sealed class MerchantProductInfo
{
    /// <summary>As the shop's book of taken packs knows it: no other pack of the game has this name.</summary>
    public string packName = "";
    public List<RewardEntry> rewards = [];
}

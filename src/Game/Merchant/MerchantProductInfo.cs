namespace Wickward.Game;

/// <summary>A case of unclaimed luggage.</summary>
public sealed class MerchantProductInfo
{
    /// <summary>Unique among all packs of the game, as the shop remembers taken packs by this name.</summary>
    public string packName = "";
    public List<RewardEntry> rewards = [];
}

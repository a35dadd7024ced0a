namespace Wickward.Game;

/// <summary>A pack for players who have reached a chapter.</summary>
public sealed class ShopChapterPackInfo
{
    public List<RewardEntry> rewards = [];
}

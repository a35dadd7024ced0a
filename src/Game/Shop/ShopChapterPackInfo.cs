namespace Wickward.Game;

public sealed class ShopChapterPackInfo
{
    public List<RewardEntry> rewards = [];
}

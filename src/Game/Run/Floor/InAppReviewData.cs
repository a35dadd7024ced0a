namespace Wickward.Game;

/// <summary>Floors on which a player may be asked what he thinks of the game.</summary>
public sealed class InAppReviewData
{
    public List<InAppReviewLevelData> data = [];
}

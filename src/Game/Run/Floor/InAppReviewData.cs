namespace Wickward.Game;

/// <summary>Floors on which the player may be asked to rate the game, from the remote value SHOW_IN_APP_REVIEW.</summary>
public sealed class InAppReviewData
{
    public List<InAppReviewLevelData> data = [];
}

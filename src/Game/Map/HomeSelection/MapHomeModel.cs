namespace Wickward.Game;

/// <summary>What the map at home remembers from one arrival to the next. Nothing of it is saved.</summary>
public static class MapHomeModel
{
    public static MapHomeConfigObject config => ConfigObject.Load<MapHomeConfigObject>();

    /// <summary>The stage of the play button.</summary>
    public static int m_currentQuickStage { get; set; }
    /// <summary>The stage that the player chose by hand; -1: he followed the play button.</summary>
    public static int m_lastStagePlayed { get; set; } = -1;
    /// <summary>From this chapter the map slides to the next one, which has just opened; -1: nothing to show.</summary>
    public static int m_slideFromChapterIndex { get; set; } = -1;

    /// <summary>How the last run ended, and what its stage has paid.</summary>
    public static MapCompleteGameType m_completeGameType { get; set; }
    public static int m_stageIndexComplete { get; set; }
    public static int m_difficultId { get; set; }
    public static List<RewardBridgeInfo> m_completeRewardsView { get; } = [];

    public static void Forget()
    {
        m_currentQuickStage = m_stageIndexComplete = m_difficultId = 0;
        m_lastStagePlayed = m_slideFromChapterIndex = -1;
        m_completeGameType = MapCompleteGameType.Lose;
        m_completeRewardsView.Clear();
    }
}

namespace Wickward.Game;

/// <summary>How far the player must have come for a trigger to work. 0 asks for nothing.</summary>
public sealed class ProgressGate
{
    bool m_useCurrentWorld;
    int m_worldIndexProgress, m_highestLevelIndexReached, m_highestCompleteWorldIndex, m_currentNewGamePlusLevel, m_totalRunCount;

    public bool IsOpen
    {
        get
        {
            var progress = MapProgress.In(0);
            return progress.GetHighestLevelIndex(m_useCurrentWorld ? MapBridge.worldIndex : m_worldIndexProgress) >= m_highestLevelIndexReached
                && progress.highestWorldIndex >= m_highestCompleteWorldIndex
                && MapBridge.GetCurrentCompleteGameTime() >= m_currentNewGamePlusLevel
                && PanelCompleteBridge.GetShowPanelCompleteCount() >= m_totalRunCount;
        }
    }
}

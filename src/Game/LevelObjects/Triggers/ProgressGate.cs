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
            var progress = ModuleBridge.GetCompleteGameProgressData(0);
            return progress.GetHighestLevelIndex(m_useCurrentWorld ? ModuleBridge.worldIndex : m_worldIndexProgress) >= m_highestLevelIndexReached
                && progress.highestWorldIndex >= m_highestCompleteWorldIndex
                && ModuleBridge.GetCurrentCompleteGameTime() >= m_currentNewGamePlusLevel
                && ModuleBridge.GetRunIndex() >= m_totalRunCount;
        }
    }
}

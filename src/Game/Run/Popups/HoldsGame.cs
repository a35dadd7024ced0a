namespace Wickward.Game;

/// <summary>The game stands still while this object is shown. To let it go on earlier, switch the component off.</summary>
public sealed class HoldsGame : Component
{
    [Live] int m_pauseId;

    protected override void OnEnable() => m_pauseId = TimeScaleArbiter.Pause();
    protected override void OnDisable() => TimeScaleArbiter.UnPause(m_pauseId);
}

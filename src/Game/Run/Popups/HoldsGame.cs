namespace Wickward.Game;

/// <summary>Pauses the game while this object is shown, or until this component is switched off.</summary>
public sealed class HoldsGame : Component
{
    [Live] int m_pauseId;

    protected override void OnEnable() => m_pauseId = TimeScaleArbiter.Pause();
    protected override void OnDisable() => TimeScaleArbiter.UnPause(m_pauseId);
}

namespace Wickward.Game;

/// <summary>Watches the limits of slow motions on every screen.</summary>
sealed class TimeKeeper : Component
{
    protected override void Update() => TimeScaleArbiter.Update();
}

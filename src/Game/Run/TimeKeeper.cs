namespace Wickward.Game;

/// <summary>Ends slow motions that have reached their time limit.</summary>
sealed class TimeKeeper : Component
{
    protected override void Update() => TimeScaleArbiter.Update();
}

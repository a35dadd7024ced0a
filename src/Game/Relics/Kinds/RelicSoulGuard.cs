namespace Wickward.Game;

/// <summary>After enough kills the next hit on the hero does nothing.</summary>
public sealed class RelicSoulGuard : RelicKillCounter
{
    protected override bool Armed
    {
        get => RelicBridge.IsRelicSoulGuardActive();
        set => RelicBridge.ActiveRelicSoulGuard(value);
    }

    protected override void Begin()
    {
        base.Begin();
        RelicController.activeRelicSoulGuardEvent += OnArmed;
    }
}

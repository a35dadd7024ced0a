namespace Wickward.Game;

/// <summary>Takes away the next hit on the hero, after enough kills.</summary>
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

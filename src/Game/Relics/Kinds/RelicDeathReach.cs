namespace Wickward.Game;

/// <summary>Makes hits from afar stronger. A ring round the hero shows from where on.</summary>
public sealed class RelicDeathReach : RelicObject
{
    float radius = 7;

    protected override void Begin()
    {
        RelicBridge.relicDeathReachRadius = radius;
        GameController.levelLoadedEvent += ShowRing;
        ShowRing();
    }

    void ShowRing() => GameController.ActiveRelicDeathReachUI(true);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (!RelicBridge.HasRelicByID(relicId)) GameController.ActiveRelicDeathReachUI(false);
    }
}

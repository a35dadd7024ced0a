namespace Wickward.Game;

/// <summary>Stronger with both feet on the ground.</summary>
public sealed class RelicEarthboundMalevolence : RelicObject
{
    protected override void Begin()
    {
        GameController.playerGroundedEvent += WorkWhile;
        WorkWhile(RLPlayerController.Current?.IsGround == true);
    }
}

namespace Wickward.Game;

/// <summary>Makes the hero stronger while he stands on the ground.</summary>
public sealed class RelicEarthboundMalevolence : RelicObject
{
    protected override void Begin()
    {
        GameController.playerGroundedEvent += WorkWhile;
        WorkWhile(RLPlayerController.Current?.IsGround == true);
    }
}

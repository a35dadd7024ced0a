namespace Wickward.Game;

/// <summary>Drops its coins as soon as it is active.</summary>
public sealed class STObjectCoinPhysics : CoinDrop
{
    protected override void OnEnable() => StartRoutine(IDrop());
}

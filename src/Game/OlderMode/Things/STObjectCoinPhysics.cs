namespace Wickward.Game;

/// <summary>Spills its coins as soon as it is there.</summary>
public sealed class STObjectCoinPhysics : CoinDrop
{
    protected override void OnEnable() => StartRoutine(IDrop());
}

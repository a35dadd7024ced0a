namespace Wickward.Game;

/// <summary>An offer that can come at the start of a floor.</summary>
public sealed class AdsDynamicJsonInfo
{
    public string adType = "";
    /// <summary>A share of the full health, hours of tax, or lives.</summary>
    public double amount;
    public AdsDynamicJsonWeight weight = new();
    /// <summary>Condition under which it can come; without one it never does.</summary>
    public AdsDynamicJsonUnlockCondition? unlockCondition;
}

namespace Wickward.Game;

/// <summary>One offer.</summary>
public sealed class AdsDynamicJsonInfo
{
    public string adType = "";
    /// <summary>A share of the full health, hours of tax, or lives.</summary>
    public double amount;
    public AdsDynamicJsonWeight weight = new();
    /// <summary>Without one it is never made.</summary>
    public AdsDynamicJsonUnlockCondition? unlockCondition;
}

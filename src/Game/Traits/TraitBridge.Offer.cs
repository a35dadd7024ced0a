namespace Wickward.Game;

/// <summary>The trait that a run may offer; none before traits exist.</summary>
public static partial class TraitBridge
{
    public static ShowBoosterConfig? GetTraitBoosterConfig() => null;
    public static UnlockCondition? GetTraitUnlockCondition() => null;
}

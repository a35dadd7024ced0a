namespace Wickward.Game;

/// <summary>An attacker whose blows cost armour for the rest of the run.</summary>
public interface IArmourTearing
{
    /// <summary>Change of stats that a blow leaves; null while it leaves none.</summary>
    GenericModifierTypeBase? TornArmour { get; }
}

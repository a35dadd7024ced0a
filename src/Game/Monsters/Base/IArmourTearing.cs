namespace Wickward.Game;

/// <summary>An attacker whose blows cost armour for the rest of the run.</summary>
public interface IArmourTearing
{
    /// <summary>Null while it does not.</summary>
    GenericModifierTypeBase? TornArmour { get; }
}

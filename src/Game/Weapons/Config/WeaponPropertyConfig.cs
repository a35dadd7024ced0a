namespace Wickward.Game;

/// <summary>A number of a weapon, with a note on what it is for.</summary>
public sealed class WeaponPropertyConfig
{
    public float value;
    public string description = "";
}

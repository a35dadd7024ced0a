namespace Wickward.Game;

/// <summary>A number of a weapon, and for whoever tunes it what it is.</summary>
public sealed class WeaponPropertyConfig
{
    public float value;
    public string description = "";
}

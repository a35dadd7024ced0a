namespace Wickward.Game;

/// <summary>A status of the hero.</summary>
public sealed class StatusEffectPlayerInfo
{
    public int id;
    /// <summary>Name for developers; players see the sign.</summary>
    public string name = "";
    /// <summary>Event that uses it up: 0 = the hero's next strike, 2 = a hit on him.</summary>
    public int interactType = -1;
    /// <summary>Goes along from floor to floor and lies with the saved run.</summary>
    public bool persistent;
    public bool stackable;
    public int stackLimit = 1;
    public SpriteFrame? icon;
}

namespace Wickward.Game;

/// <summary>A status of monsters and bosses.</summary>
public sealed class StatusEffectEnemyInfo
{
    public int id;
    /// <summary>Name for developers; players see the sign.</summary>
    public string name = "";
    public SpriteFrame? icon;
    public float basePower = 1;
    public float duration = 1;
    public bool stackable;
    public int maxStackCount = 1;
    public bool refreshOnReapply = true;
    /// <summary>Effect and look on the victim. Statuses without one are only asked for by others.</summary>
    public Template? statusEffectObject;
    /// <summary>Numbers of the effect; the effect's class says what each means.</summary>
    public float[] customValue = [];
}

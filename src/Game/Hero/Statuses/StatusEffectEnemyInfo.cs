namespace Wickward.Game;

/// <summary>One status of monsters and bosses.</summary>
public sealed class StatusEffectEnemyInfo
{
    public int id;
    /// <summary>For us; players see the sign.</summary>
    public string name = "";
    public SpriteFrame? icon;
    public float basePower = 1;
    public float duration = 1;
    public bool stackable;
    public int maxStackCount = 1;
    public bool refreshOnReapply = true;
    /// <summary>What it does and how it looks on its victim; some statuses are only asked for.</summary>
    public Template? statusEffectObject;
    /// <summary>Numbers of the effect; what each means stands with the effect.</summary>
    public float[] customValue = [];
}

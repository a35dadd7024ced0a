namespace Wickward.Game;

public sealed class BoosterIngameRewardTypeInfo
{
    /// <summary>One of <see cref="BoosterIngameBridge"/>'s.</summary>
    public int rewardType;
    /// <summary>Of what multiplies the gold.</summary>
    public float floatValue;
    public GenericModifierTypeBaseId genericModifier = new();
    /// <summary>What is put down beside the hero.</summary>
    public Template? layoutObject;
}

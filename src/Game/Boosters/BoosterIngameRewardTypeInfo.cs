namespace Wickward.Game;

public sealed class BoosterIngameRewardTypeInfo
{
    /// <summary>Kind of reward, as named in <see cref="BoosterIngameBridge"/>.</summary>
    public int rewardType;
    /// <summary>Factor of the gold.</summary>
    public float floatValue;
    public GenericModifierTypeBaseId genericModifier = new();
    /// <summary>Thing that is put down beside the hero.</summary>
    public Template? layoutObject;
}

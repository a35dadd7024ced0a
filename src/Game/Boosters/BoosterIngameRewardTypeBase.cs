namespace Wickward.Game;

/// <summary>A kind of booster, with what stands around its value.</summary>
public sealed class BoosterIngameRewardTypeBase
{
    public int id;
    public string name = "", prefix = "", suffix = "";
}

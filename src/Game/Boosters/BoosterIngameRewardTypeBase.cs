namespace Wickward.Game;

/// <summary>What stands around the value of such boosters.</summary>
public sealed class BoosterIngameRewardTypeBase
{
    public int id;
    public string name = "", prefix = "", suffix = "";
}

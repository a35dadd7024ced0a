namespace Wickward.Game;

/// <summary>What an offer gives.</summary>
public static class AdsDynamicContanst
{
    public const string TYPE_HEAL = "heal", TYPE_COIN = "coin", TYPE_FREE_REVIVE = "free-revive";
}

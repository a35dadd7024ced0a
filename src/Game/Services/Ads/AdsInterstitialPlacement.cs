namespace Wickward.Game;

/// <summary>Places at which a sponsor can be shown between two screens.</summary>
public static class AdsInterstitialPlacement
{
    public const string RESUME = "resume";
    public const string UPGRADE = "upgrade";
    public const string RELIC_SELECT = "relic_select";
    public const string TALENT_SWAP = "talent_swap";
    public const string WEAPON_SWAP = "weapon_swap";
    public const string SPELL_SWAP = "spell_swap";
    public const string FLOOR_SELECT = "floor_select";
    public const string BACK_HOME = "back_home";
    public const string SUMMARY_RUN = "summary_run";
    public const string CONTINUE_RUN = "continue_run";
}

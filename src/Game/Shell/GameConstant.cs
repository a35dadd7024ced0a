namespace Wickward.Game;

/// <summary>Constants that several features share.</summary>
public static class GameConstant
{
    public const string DEFAULT_SKIN = "5";
    public const string DEFAULT_WEAPON = "w7";
    public const string DEFAULT_EQUIPED_WEAPON = "DeathScythe";
    public const string AUDIO_CLICK = "ui_click";
    public const string AUDIO_CLICK_DISABLE = "ui_click_negative";
}

namespace Wickward.Game;

/// <summary>Kinds of floors that the rules know by their number; the catalogue of the map names them for players.</summary>
public static class LevelType
{
    /// <summary>In a chain: nothing could be drawn, or no boss stands here.</summary>
    public const int Nothing = -1;
    /// <summary>A boss whose place the first runs prescribe.</summary>
    public const int FirstBoss = 1;
    /// <summary>Also what is played where a kind has no floors of its own.</summary>
    public const int Combat = 2;
    public const int CombatPlus = 3;
    public const int Boss = 4;
    /// <summary>The guardian, always right before the boss.</summary>
    public const int BonusBoss = 6;
    public const int EventRoom = 8;
    public const int Shop = 9;

    public static bool IsBoss(int type) => type is FirstBoss or Boss;
}

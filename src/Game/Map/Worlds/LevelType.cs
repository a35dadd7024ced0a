namespace Wickward.Game;

/// <summary>Kinds of floors that the rules know by number. MapOptionUIConfigObject has their names for players.</summary>
public static class LevelType
{
    /// <summary>Marks a place in a chain where nothing was drawn, or where no boss stands.</summary>
    public const int Nothing = -1;
    /// <summary>A boss on a floor that the first runs prescribe.</summary>
    public const int FirstBoss = 1;
    /// <summary>A fight; also played when a kind has no floors of its own.</summary>
    public const int Combat = 2;
    public const int CombatPlus = 3;
    public const int Boss = 4;
    /// <summary>The guardian, always on the floor before the boss.</summary>
    public const int BonusBoss = 6;
    public const int EventRoom = 8;
    public const int Shop = 9;

    public static bool IsBoss(int type) => type is FirstBoss or Boss;
}

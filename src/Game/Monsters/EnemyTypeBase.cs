namespace Wickward.Game;

/// <summary>The plain numbers of one rank of a species. The way through the game multiplies them.</summary>
public sealed class EnemyTypeBase
{
    public int id, extendId;
    public string speciesName = "";
    /// <summary>Waits at the end of a world, and comes into no room.</summary>
    public bool isBoss;
    public int baseMaxHp = 100, baseGoldDrop, baseDamage;
    public float goldDropLevelScale, knockbackRatio = 1;

    /// <summary>Text key of the shown name.</summary>
    public string name => $"{speciesName}-{extendId + 1}";
}

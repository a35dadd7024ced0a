namespace Wickward.Game;

/// <summary>The plain numbers of one rank of a species. The way through the game multiplies them.</summary>
public sealed class EnemyTypeBase
{
    public int id, extendId;
    public string speciesName = "";
    /// <summary>Whether it is drawn for rooms, in ranks. Bosses and the older creatures are placed by their floors.</summary>
    public bool comesIntoRooms;
    public int baseMaxHp = 100, baseGoldDrop, baseDamage;
    public float goldDropLevelScale, knockbackRatio = 1;

    /// <summary>Text key of the shown name.</summary>
    public string name => $"{speciesName}-{extendId + 1}";
}

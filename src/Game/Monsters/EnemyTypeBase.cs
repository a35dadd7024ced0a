namespace Wickward.Game;

/// <summary>The plain numbers of one variant of a species. The way through the game multiplies them.</summary>
public sealed class EnemyTypeBase
{
    public int id, extendId;
    /// <summary>Text key of the shown name.</summary>
    public string name = "";
    public int baseMaxHp = 100, baseGoldDrop, baseDamage;
    public float goldDropLevelScale, knockbackRatio = 1;
}

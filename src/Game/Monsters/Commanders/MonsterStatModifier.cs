namespace Wickward.Game;

/// <summary>What a commander's buff adds to a number of the monster.</summary>
public sealed class MonsterStatModifier
{
    public MonsterStatType statType;
    public float value;
}

namespace Wickward.Game;

/// <summary>A charging maiden who throws her spear first at whoever waits for her far away.</summary>
public sealed class MonsterJavelinMaiden : MonsterSpearMaiden;

namespace Wickward.Game;

/// <summary>A charging maiden who also throws at whoever stays out of reach.</summary>
public sealed class MonsterJavelinMaiden : MonsterChampion;

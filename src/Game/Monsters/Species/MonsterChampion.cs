namespace Wickward.Game;

/// <summary>A soldier who has learnt to throw: distance alone is no shelter.</summary>
public sealed class MonsterChampion : MonsterSoldier;

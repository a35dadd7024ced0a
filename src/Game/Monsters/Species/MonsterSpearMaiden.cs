namespace Wickward.Game;

/// <summary>A walker who lowers her spear: her heavy blow is a charge.</summary>
public sealed class MonsterSpearMaiden : MonsterSoldier;

namespace Wickward.Game;

/// <summary>Asks to come close: her coals fly in high arcs and burst far off, never below her own feet.</summary>
public sealed class MonsterFlamelock : MonsterCaster;

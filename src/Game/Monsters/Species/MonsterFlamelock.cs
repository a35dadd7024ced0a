namespace Wickward.Game;

/// <summary>A caster to come close to: her coals fly in high arcs and burst far off, never below her own feet.</summary>
public sealed class MonsterFlamelock : MonsterCaster;

namespace Wickward.Game;

/// <summary>A caster whose hail comes out of the air above, in places of its own; there is always room between.</summary>
public sealed class MonsterIceElementalist : MonsterCaster;

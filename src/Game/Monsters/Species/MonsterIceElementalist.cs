namespace Wickward.Game;

/// <summary>Asks to look up: hail comes out of the air in places of its own, and there is always room between.</summary>
public sealed class MonsterIceElementalist : MonsterCaster;

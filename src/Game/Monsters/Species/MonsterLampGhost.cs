namespace Wickward.Game;

/// <summary>A ghost whose flame is hot and short, and which hardly moves: the right distance is safe.</summary>
public sealed class MonsterLampGhost : MonsterCaster;

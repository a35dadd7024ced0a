namespace Wickward.Game;

/// <summary>Asks for the right distance: its flame is hot and short, and it hardly moves.</summary>
public sealed class MonsterLampGhost : MonsterCaster;

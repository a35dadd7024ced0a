namespace Wickward.Game;

/// <summary>A dish that shuts its cover between two flights.</summary>
public sealed class STMonsterBoneFly : OldShellFlyer;

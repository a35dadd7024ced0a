namespace Wickward.Game;

/// <summary>A dish with a cover that shuts itself between two flights.</summary>
public sealed class STMonsterBoneFly : OldShellFlyer;

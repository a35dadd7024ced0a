namespace Wickward.Game;

/// <summary>A flower of frost springs open and holds whoever is in it.</summary>
public sealed class SpellFreezeStrikeView : SpellStrikeView;

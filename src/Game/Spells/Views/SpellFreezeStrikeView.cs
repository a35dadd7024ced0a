namespace Wickward.Game;

/// <summary>A spell that lets a flower of frost spring open, which holds whoever is in it.</summary>
public sealed class SpellFreezeStrikeView : SpellStrikeView;

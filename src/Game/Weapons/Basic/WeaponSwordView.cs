namespace Wickward.Game;

/// <summary>A chain of cuts.</summary>
public sealed class WeaponSwordView : WeaponComboView;
